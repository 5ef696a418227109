/*
 * Turns the answer to a rent order into the state that the purchase screen shows; a missing answer
 * means the PIN step.
 */
import { type PurchaseResult, PurchaseStates } from '@integration'

export enum PurchaseState {
  pin = 'pin',
  processing = 'processing',
  pending = 'pending',
  success = 'success',
  redirect = 'redirect',
  error = 'error',
}

export interface PurchaseResponseData {
  status: PurchaseState
  code?: string
  redirectUrl?: string
}

export const getPurchaseResponseData = (response?: PurchaseResult): PurchaseResponseData => {
  if (!response) return { status: PurchaseState.pin }
  const { state, code, redirectUrl } = response
  // A link outranks the state: an answer of ok that carries a redirectUrl still becomes redirect,
  // since it is tested before ok.
  if (state === PurchaseStates.redirect || redirectUrl) return { status: PurchaseState.redirect, code, redirectUrl }
  if (state === PurchaseStates.ok) return { status: PurchaseState.success }
  if (state === PurchaseStates.pending) return { status: PurchaseState.pending }
  return state === PurchaseStates.error ? { status: PurchaseState.error, code } : { status: PurchaseState.pin }
}
