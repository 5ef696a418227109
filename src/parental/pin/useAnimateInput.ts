/*
 * Blinks a caret by looping its opacity, and rests while the keyboard is hidden. A new digit or
 * the keyboard's return starts the loop again.
 */
import { useEffect, useState } from 'react'
import { Animated } from 'react-native'
import { useKeyboardEvents } from './useKeyboardEvents'

const PHASE_MS = 200

/** The blinking of the caret. */
export const useAnimateInput = (pin: string) => {
  const [opacity] = useState(() => new Animated.Value(0))
  const [keyboardHidden, setKeyboardHidden] = useState(false)
  useKeyboardEvents({ didHide: () => setKeyboardHidden(true), didShow: () => setKeyboardHidden(false) })

  // biome-ignore lint/correctness/useExhaustiveDependencies: the blinking starts anew with each digit.
  useEffect(() => {
    if (keyboardHidden) return
    const fadeTo = (toValue: number, duration: number) =>
      Animated.timing(opacity, { toValue, duration, useNativeDriver: false, isInteraction: false })
    // One round takes 600 ms: 200 rising to 1, 200 staying there, a drop to 0 at once and 200
    // staying at 0.
    const blinking = Animated.loop(
      Animated.sequence([fadeTo(1, PHASE_MS), fadeTo(1, PHASE_MS), fadeTo(0, 0), fadeTo(0, PHASE_MS)]),
    )
    blinking.start()
    return () => blinking.stop()
  }, [pin, keyboardHidden, opacity])

  return { opacity, keyboardHidden }
}
