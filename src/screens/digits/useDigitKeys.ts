import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import type { RCUKeyHandler } from '@/focus/keys/createKeyService'
import { rcu } from '@/focus/keys/rcu'
import { DIGIT_KEY_MAPPING } from '@/focus/keys/rcuKeys'
import { useStableCallback } from '@/hooks/useStableCallback'
import { isAndroidTV } from '@/platform/device'

/** Subscribes to the ten digit keys on Android TV, while the view's screen is in front. */
export const useDigitKeys = (handler: RCUKeyHandler): void => {
  const isFocused = useIsFocused()
  const onDigit = useStableCallback(handler)
  useEffect(() => {
    if (!isAndroidTV || !isFocused) return
    const removers = [...DIGIT_KEY_MAPPING.keys()].map(key => rcu.addEventListenerUp(key, onDigit))
    return () => {
      for (const remove of removers) remove()
    }
  }, [isFocused, onDigit])
}
