import { useEffect, useState } from 'react'
import { Keyboard } from 'react-native'
import { useStableCallback } from '@/hooks/useStableCallback'
import { navigationServices } from '@/navigation/navigationServices'
import { PIN_LENGTH, type PinPopupType, PinPopupTypes } from '../pinConstants'
import { checkPinEntry } from './checkPinEntry'
import { saveNewPin } from './saveNewPin'
import { useIsStillShown } from './useIsStillShown'

export interface ValidationOptions {
  pin: string
  type?: PinPopupType
  /** Runs after the screen has closed. Gets the digits only in the first step of a PIN change. */
  onConfirm: (digits?: number[]) => void
  newPin?: readonly number[]
  /** Hears the outcome of each entry that counts towards the lock-out. */
  onPinEntered?: (isCorrect: boolean) => void
  /** The service has failed, so the viewer types again. */
  onSaveFailed?: () => void
}

/** Checks the PIN typed on a phone or tablet as soon as it is complete, and closes the screen when it is right. */
export const useValidation = ({ pin, type, onConfirm, newPin, onPinEntered, onSaveFailed }: ValidationOptions) => {
  const [wrongPin, setWrongPin] = useState(false)
  const [isChecking, setIsChecking] = useState(false)
  const isStillShown = useIsStillShown()

  const close = (digits?: number[]) => {
    if (!isStillShown()) return
    navigationServices.goBack()
    // The next step of a PIN change needs the keyboard again.
    if (!digits) Keyboard.dismiss()
    setTimeout(() => onConfirm(digits))
  }

  const check = useStableCallback(async (code: string) => {
    if (type !== PinPopupTypes.Access && newPin?.length) {
      if (newPin.join('') !== code) setWrongPin(true)
      else if (await saveNewPin(type, code)) close()
      else onSaveFailed?.()
    } else if (type === PinPopupTypes.Parental.New || type === PinPopupTypes.Purchase.ChangePin) {
      close([...code].map(Number))
    } else if (type === PinPopupTypes.Access || type === PinPopupTypes.Purchase.NewPurchase) {
      setIsChecking(true)
      const isAccess = type === PinPopupTypes.Access
      const isCorrect = await checkPinEntry({ code, pinType: type, onPinEntered: isAccess ? onPinEntered : undefined })
      setIsChecking(false)
      if (isCorrect) close()
      else if (isCorrect === false) setWrongPin(true)
      else onSaveFailed?.()
    }
  })

  useEffect(() => {
    // An error stays while the field is empty.
    if (pin) setWrongPin(false)
    if (pin.length === PIN_LENGTH) void check(pin)
  }, [pin, check])

  return { wrongPin, isChecking }
}
