import { useCallback } from 'react'
import { rcuKeys } from '@/focus/keys/rcuKeys'
import { useFocusHandleRCU } from '@/focus/keys/useHandleRCU'
import { useTypedText } from '@/focus/keys/useTypedText'
import { SpecialSearchKeyEnum } from './keys'

/** The remote control's digits and backspace type, and in the browser the computer's whole keyboard. */
export const useNumKeyHandle = (onPress: (value: string) => void): void => {
  useTypedText(onPress)
  const deleteCharacter = useCallback(() => onPress(SpecialSearchKeyEnum.backspace), [onPress])
  useFocusHandleRCU(rcuKeys.RCU_BACKSPACE_KEY, deleteCharacter, { event: 'KeyDown' })
}
