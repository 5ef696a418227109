import { ParentalPinType, PurchaseStates } from '../../../integration'
import { getParentalPinStore } from '../parentalStores'
import { type PinPopupType, PinPopupTypes } from '../pinConstants'

/** Checks the purchase PIN for a purchase, else the parental one. A failure of the service counts as a wrong PIN. */
export const validatePin = async ({ code, pinType }: { code: string; pinType?: PinPopupType }): Promise<boolean> => {
  const pins = getParentalPinStore()
  const check =
    pinType === PinPopupTypes.Purchase.NewPurchase
      ? pins.validatePurchasePin(code)
      : pins.validateParentalPin(code, ParentalPinType.parental)
  const answer = await check.catch(() => undefined)
  return answer?.state === PurchaseStates.ok
}
