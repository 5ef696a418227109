import { NETWORK_ERROR, ParentalPinType, PurchaseStates } from '../../../integration'
import { getParentalPinStore } from '../parentalStores'
import { type PinPopupType, PinPopupTypes } from '../pinConstants'

interface EnteredPin {
  code: string
  pinType?: PinPopupType
}

/** Checks the purchase PIN for a purchase, else the parental one. An unanswered check says nothing about the PIN. */
export const checkPin = async ({ code, pinType }: EnteredPin): Promise<'correct' | 'wrong' | 'unanswered'> => {
  const pins = getParentalPinStore()
  const check =
    pinType === PinPopupTypes.Purchase.NewPurchase
      ? pins.validatePurchasePin(code)
      : pins.validateParentalPin(code, ParentalPinType.parental)
  const answer = await check.catch(() => undefined)
  if (answer?.state === PurchaseStates.ok) return 'correct'
  return answer?.code === NETWORK_ERROR ? 'unanswered' : 'wrong'
}

/** Whether the service has confirmed the PIN. */
export const validatePin = async (pin: EnteredPin): Promise<boolean> => (await checkPin(pin)) === 'correct'
