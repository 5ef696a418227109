import { firstValueFrom } from 'rxjs'
import { HttpStatusError, postJson } from '../../foundation/client/post'
import { QeLConfig } from '../../foundation/client/QeLConfig'
import { QeLDms } from '../../foundation/dms/QeLDms'
import { maskSecrets } from '../../foundation/privacy/mask'

/** How a purchase or the check of its PIN ended. */
export enum PurchaseStates {
  ok = 'OK',
  /** `code` says why. */
  error = 'ERROR',
  enterPin = 'ENTER_PIN',
  /** The viewer goes on at the payment provider's page. */
  redirect = 'Redirect',
  pending = 'Pending',
}

export interface PaymentReply {
  state: `${PurchaseStates}`
  /** The address to open when the state is "Redirect". */
  id?: string
  code?: number | string
}

export const UNKNOWN_PURCHASE_FAILURE = '1'

/**
 * Hands a purchase to the operator's payment router. Never fails, and has no time limit: a late answer may mean
 * that the household was charged.
 */
export const paymentClientPost = async (partnerId: number, body: object): Promise<PaymentReply> => {
  const { endpointUrl, zs } = QeLConfig()
  const url = `${endpointUrl}/payment-router/${partnerId}/purchase`
  try {
    return await firstValueFrom(postJson<PaymentReply>(url, { ...body, zs, apiVersion: QeLDms?.apiVersion }))
  } catch (error) {
    console.warn(maskSecrets(error))
    const code = error instanceof HttpStatusError ? error.reply?.code : undefined
    return { state: PurchaseStates.error, code: (code as PaymentReply['code']) ?? UNKNOWN_PURCHASE_FAILURE }
  }
}
