/*
 * Shakes a view sideways through an animated offset that the caller applies to it.
 */
import { useCallback, useEffect, useRef, useState } from 'react'
import { Animated } from 'react-native'

/**
 * The last offset is 0, so the view ends in its place.
 */
const OFFSETS = [2, -2, 2, 0]
const STEP_MS = 50

export const useAnimateShake = () => {
  const [translateX] = useState(() => new Animated.Value(0))
  const isShaking = useRef(false)

  const shakeIt = useCallback(() => {
    // A call during a shake is ignored, so quick mistakes don't restart it.
    if (isShaking.current) return
    isShaking.current = true
    Animated.sequence(
      OFFSETS.map(toValue => Animated.timing(translateX, { toValue, duration: STEP_MS, useNativeDriver: false })),
    ).start(() => {
      isShaking.current = false
    })
  }, [translateX])

  useEffect(() => () => translateX.stopAnimation(), [translateX])

  return { shakeIt, translateX }
}
