/*
 * Joins the purchase PIN check and the card digits into the values that the television's PIN panel
 * needs.
 */
import { useState } from 'react'
import { useCardDigits } from './useCardDigits'
import { usePurchasePinCheck } from './usePurchasePinCheck'

export const usePurchasePincode = (onPinSuccess: () => Promise<void>) => {
  const [isWrongPin, setIsWrongPin] = useState(false)
  const [resetCodeTrigger, setResetCodeTrigger] = useState(0)
  const { checkPin, isBusy, lockText } = usePurchasePinCheck({
    onAccepted: onPinSuccess,
    onRefused: isWrong => {
      setIsWrongPin(isWrong)
      // Counting up gives a new value for each refusal, so two wrong PINs in a row both change the
      // trigger.
      setResetCodeTrigger(count => count + 1)
    },
  })

  return {
    creditCardLastDigits: useCardDigits(),
    resetCodeTrigger,
    isWrongPin,
    isBusy,
    lockText,
    onCodeChange: () => setIsWrongPin(false),
    onCodeComplete: (digits: number[]) => checkPin(digits.join('')),
  }
}
