import { useNavigation } from '@react-navigation/native'
import { useCallback, useSyncExternalStore } from 'react'

/** `isNeeded && useIsFocused()`, without a render at each change of screen while it isn't needed. */
export const useIsFocusedWhile = (isNeeded: boolean): boolean => {
  const navigation = useNavigation()
  const subscribe = useCallback(
    (onChange: () => void) => {
      const stops = [navigation.addListener('focus', onChange), navigation.addListener('blur', onChange)]
      return () => {
        for (const stop of stops) stop()
      }
    },
    [navigation],
  )
  return useSyncExternalStore(subscribe, () => isNeeded && navigation.isFocused())
}
