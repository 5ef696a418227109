import { firstValueFrom, timeout } from 'rxjs'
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
 * Longer than any bank takes: an order whose answer is late may have been paid. Without a limit, a connection that
 * dies silently would keep a box from ordering the product until its next restart.
 */
const ANSWER_LIMIT_MS = 120_000

/** Hands a purchase to the operator's payment router. Never fails: a lost answer is an unknown failure. */
export const paymentClientPost = async (partnerId: number, body: object): Promise<PaymentReply> => {
  const { endpointUrl, zs } = QeLConfig()
  const url = `${endpointUrl}/payment-router/${partnerId}/purchase`
  try {
    const replies = postJson<PaymentReply>(url, { ...body, zs, apiVersion: QeLDms?.apiVersion })
    return await firstValueFrom(replies.pipe(timeout(ANSWER_LIMIT_MS)))
  } catch (error) {
    console.warn(maskSecrets(error))
    const code = error instanceof HttpStatusError ? error.reply?.code : undefined
    return { state: PurchaseStates.error, code: (code as PaymentReply['code']) ?? UNKNOWN_PURCHASE_FAILURE }
  }
}
