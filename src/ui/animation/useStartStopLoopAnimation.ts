import { useEffect, useState } from 'react'
import {
  cancelAnimation,
  Easing,
  type SharedValue,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated'

const DEFAULT_DURATION_MS = 1000

/** A value that runs from 0 to 1 again and again while it is asked to, and is 0 otherwise. */
export const useStartStopLoopAnimation = (isRunning: boolean, duration = DEFAULT_DURATION_MS): SharedValue<number> => {
  const value = useSharedValue(0)
  const [firstDuration] = useState(duration || DEFAULT_DURATION_MS)

  useEffect(() => {
    if (!isRunning) return
    value.value = withRepeat(withTiming(1, { duration: firstDuration, easing: Easing.linear }), -1)
    return () => {
      cancelAnimation(value)
      value.value = 0
    }
  }, [isRunning, firstDuration, value])

  return value
}
