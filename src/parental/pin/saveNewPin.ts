import { getParentalPinStore } from '../parentalStores'
import { type PinPopupType, PinPopupTypes } from '../pinConstants'

/** Stores the PIN of a confirmation step. False when that failed and the viewer cancelled the error. */
export const saveNewPin = async (type: PinPopupType | undefined, pin: string): Promise<boolean> => {
  try {
    if (type === PinPopupTypes.Parental.Confirm) await getParentalPinStore().updateParentalPin(pin)
    else if (type === PinPopupTypes.Purchase.ConfirmPinChange) await getParentalPinStore().updatePurchasePin(pin)
    return true
  } catch {
    return false
  }
}
