/*
 * Turns the release of a digit key into a call of `onDigit`. The ten listeners live as long as the
 * view is mounted, also while another screen covers it.
 */
import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { rcu } from './rcu'
import { DIGIT_KEY_MAPPING, rcuKeys } from './rcuKeys'

export const numericRCUKeyToString = (key: number): string => String(key - rcuKeys.RCU_0_KEY)

/** The remote control's digits type, unless they are meant for a screen above. */
export const useTypedDigits = (onDigit: (digit: string) => void): void => {
  // Asked at each key, so a change of screen needs no new subscription.
  const navigation = useNavigation()
  // A new `onDigit` function renews all ten listeners, so callers should keep it stable.
  useEffect(() => {
    const stops = [...DIGIT_KEY_MAPPING.keys()].map(key =>
      rcu.addEventListenerUp(key, () => {
        if (navigation.isFocused()) onDigit(numericRCUKeyToString(key))
      }),
    )
    return () => {
      for (const stop of stops) stop()
    }
  }, [navigation, onDigit])
}
