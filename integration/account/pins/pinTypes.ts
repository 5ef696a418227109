import type { PurchaseStates } from '../household/paymentRouter'

/** What a parental PIN was entered for. An entered adult PIN also counts as a parental one. */
export enum ParentalPinType {
  adult = 'adult',
  parental = 'parental',
}

/** The states of `validatePin`. The other PIN checks answer with `PurchaseStates`. */
export enum PinValidateStatus {
  ok = 'ok',
  error = 'error',
}

export interface PinRefusal {
  message?: string
  /** The service's error code. */
  code?: string
  /** The service hasn't said whether the PIN is right. */
  isUnchecked?: true
}

export type PinValidation = { state: PinValidateStatus.ok } | ({ state: PinValidateStatus.error } & PinRefusal)

export type PinCheck = { state: PurchaseStates.ok } | ({ state: PurchaseStates.error } & PinRefusal)
