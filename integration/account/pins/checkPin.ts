import type { Observable } from 'rxjs'
import { firstValue } from '../../foundation/client/firstValue'
import { codeOf } from '../../foundation/errors/codeOf'
import { isAnswer } from '../../foundation/errors/isAnswer'
import { type PinFailure, pinValidateParental, pinValidatePurchase } from '../household/pins'

/** The client's code for the plain answer `false`. */
const ANSWERED_NO = 'client::response_type_error'

const requireAccepted = async (replies: Observable<boolean>) => {
  const isAccepted = await firstValue(replies).catch((failure: PinFailure) => {
    // A time-out arrives as an exception, with its code under another name.
    throw failure instanceof Error ? { error: codeOf(failure), message: failure.message } : failure
  })
  if (!isAccepted) throw { message: 'The PIN was not checked' } satisfies PinFailure
}

/** Resolves when the service accepts the PIN; rejects with a `PinFailure` otherwise. */
export const purchasePinValidate = (pin: string) => requireAccepted(pinValidatePurchase(pin))

export const parentalPinValidate = (pin: string) => requireAccepted(pinValidateParental(pin))

/** Tells a wrong PIN from a check that has come to nothing. The one place that decides it. */
export const isPinRefused = ({ error }: PinFailure) =>
  error !== undefined && (error === ANSWERED_NO || isAnswer(String(error)))
