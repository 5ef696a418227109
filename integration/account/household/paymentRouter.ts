import { bytesToHex } from '@noble/hashes/utils.js'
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

/** The code where there is no final answer: the order may be paid nevertheless. */
export const UNKNOWN_PURCHASE_FAILURE = '1'

/** A gateway answers for a router that hasn't, with codes of its own. */
const GATEWAY_STATUSES: readonly (number | undefined)[] = [502, 503, 504]

/** Ends the wait on a connection that died silently. The order stays open then. */
const ANSWER_LIMIT_MS = 120_000

/**
 * A browser sends a request again when its connection closes without an answer, on each connection that is open. By this
 * id the router knows the order again. It stands in the address, where one that doesn't look for it passes over it.
 */
const createOrderId = () => bytesToHex(crypto.getRandomValues(new Uint8Array(16)))

/** Hands a purchase to the operator's payment router. Never fails: a lost answer is an unknown failure. */
export const paymentClientPost = async (partnerId: number, body: object): Promise<PaymentReply> => {
  const { endpointUrl, zs } = QeLConfig()
  const url = `${endpointUrl}/payment-router/${partnerId}/purchase?orderId=${createOrderId()}`
  try {
    const replies = postJson<PaymentReply>(url, { ...body, zs, apiVersion: QeLDms?.apiVersion })
    return await firstValueFrom(replies.pipe(timeout(ANSWER_LIMIT_MS)))
  } catch (error) {
    console.warn(maskSecrets(error))
    const isAnswer = error instanceof HttpStatusError && !GATEWAY_STATUSES.includes(error.httpStatus)
    const code = isAnswer ? error.reply?.code : undefined
    return { state: PurchaseStates.error, code: (code as PaymentReply['code']) ?? UNKNOWN_PURCHASE_FAILURE }
  }
}
