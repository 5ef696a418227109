import { useCallback } from 'react'
import { rcuKeys } from '../../../focus/keys/rcuKeys'
import { useFocusHandleRCU } from '../../../focus/keys/useHandleRCU'
import { useTypedDigits } from '../../../focus/keys/useTypedDigits'
import { SpecialSearchKeyEnum } from './keys'

/** The remote control's digits and backspace type, unless they are meant for a screen above. */
export const useNumKeyHandle = (onPress: (value: string) => void): void => {
  useTypedDigits(onPress)
  const deleteCharacter = useCallback(() => onPress(SpecialSearchKeyEnum.backspace), [onPress])
  useFocusHandleRCU(rcuKeys.RCU_BACKSPACE_KEY, deleteCharacter)
}
