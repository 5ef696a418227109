import { ParentalPinType, PurchaseStates } from '@integration'
import { showFailure } from '@/errors/useFailures'
import { getParentalPinStore } from '../parentalStores'
import { type PinPopupType, PinPopupTypes } from '../pinConstants'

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
  if (answer && !answer.isUnchecked) return false
  showFailure()
  return undefined
}

/** Whether the service accepts the PIN. */
export const validatePin = async (entry: { code: string; pinType?: PinPopupType }): Promise<boolean> =>
  (await checkPin(entry)) === true
