import { ParentalPinType, PurchaseStates } from '../../../integration'
import { showFailure } from '../../errors/useFailures'
import { getParentalPinStore } from '../parentalStores'
import { type PinPopupType, PinPopupTypes } from '../pinConstants'

/** Codes of failures that say nothing of the PIN: no connection, no usable reply, the service's general errors. */
const isNoAnswer = (code: unknown) => /^(client::.*|1|5\d{5})$/.test(String(code))

/**
 * Checks the purchase PIN for a purchase, else the parental one. Undefined when the service hasn't answered: the viewer is
 * told that, and not that the PIN is wrong.
 */
export const checkPin = async ({ code, pinType }: { code: string; pinType?: PinPopupType }) => {
  const pins = getParentalPinStore()
  const check =
    pinType === PinPopupTypes.Purchase.NewPurchase
      ? pins.validatePurchasePin(code)
      : pins.validateParentalPin(code, ParentalPinType.parental)
  const answer = await check.catch(() => undefined)
  if (answer?.state === PurchaseStates.ok) return true
  if (answer && !isNoAnswer(answer.code)) return false
  showFailure()
  return undefined
}

/** Whether the service accepts the PIN. */
export const validatePin = async (entry: { code: string; pinType?: PinPopupType }): Promise<boolean> =>
  (await checkPin(entry)) === true
