import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { rcu } from '../../../focus/keys/rcu'
import { DIGIT_KEY_MAPPING, rcuKeys } from '../../../focus/keys/rcuKeys'
import { SpecialSearchKeyEnum } from './keys'

export const numericRCUKeyToString = (key: number): string => String(key - rcuKeys.RCU_0_KEY)

/** The remote control's digits and backspace type, unless they are meant for a screen above. */
export const useNumKeyHandle = (onPress: (value: string) => void): void => {
  const navigation = useNavigation()
  useEffect(() => {
    const listen = (key: number, value: string) =>
      rcu.addEventListenerUp(key, () => {
        if (navigation.isFocused()) onPress(value)
      })
    const stops = [...DIGIT_KEY_MAPPING.keys()].map(key => listen(key, numericRCUKeyToString(key)))
    stops.push(listen(rcuKeys.RCU_BACKSPACE_KEY, SpecialSearchKeyEnum.backspace))
    return () => {
      for (const stop of stops) stop()
    }
  }, [navigation, onPress])
}
