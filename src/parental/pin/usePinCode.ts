import { useCallback, useState } from 'react'
import { PIN_LENGTH } from '../pinConstants'
import { useAnimateShake } from './useAnimateShake'
import { useForgetInStandby } from './useForgetInStandby'

/** The PIN as typed on a phone or tablet. The row shakes when it is cleared, and at a digit too many. */
export const usePinCode = () => {
  const [pin, setPin] = useState('')
  const { shakeIt, translateX } = useAnimateShake()

  const setValue = useCallback(
    (text: string) => {
      if (text.length <= PIN_LENGTH) setPin(text)
      if (!text || text.length > PIN_LENGTH) shakeIt()
    },
    [shakeIt],
  )
  const reset = useCallback(() => setValue(''), [setValue])
  useForgetInStandby(useCallback(() => setPin(''), []))

  return { pin, setValue, translateX, reset }
}
