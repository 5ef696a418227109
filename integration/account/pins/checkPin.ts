import type { Observable } from 'rxjs'
import { firstValue } from '../../foundation/client/firstValue'
import { codeOf } from '../../foundation/errors/codeOf'
import { type PinFailure, pinValidateParental, pinValidatePurchase } from '../household/pins'

const WRONG_PIN: PinFailure = { message: 'The PIN is wrong' }

const requireAccepted = async (replies: Observable<boolean>) => {
  const isAccepted = await firstValue(replies).catch((failure: PinFailure) => {
    // A time-out arrives as an exception, with its code under another name.
    throw failure instanceof Error ? { error: codeOf(failure), message: failure.message } : failure
  })
  if (!isAccepted) throw WRONG_PIN
}

/** Resolves when the service accepts the PIN; rejects with a `PinFailure` otherwise. */
export const purchasePinValidate = (pin: string) => requireAccepted(pinValidatePurchase(pin))

export const parentalPinValidate = (pin: string) => requireAccepted(pinValidateParental(pin))
