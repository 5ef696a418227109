import { NavigationContext } from '@react-navigation/native'
import { use, useCallback, useEffect, useRef } from 'react'

/** For a late answer of the service: whether the view is still mounted and its screen in front. */
export const useIsStillShown = (): (() => boolean) => {
  const navigation = use(NavigationContext)
  const isMounted = useRef(false)
  useEffect(() => {
    isMounted.current = true
    return () => {
      isMounted.current = false
    }
  }, [])
  return useCallback(() => isMounted.current && navigation?.isFocused() !== false, [navigation])
}
