import type { Animated } from 'react-native'

let current: { durationMs: number; startedAt: number } | undefined

/** For a value's listeners: the glide that they are being told of, if it is one. One start keeps all views in line. */
export const getCurrentGlide = () => current

/** The value is at its target at once, and its `TranslatedView`s slide after it. */
export const glide = (value: Animated.Value, toValue: number, durationMs: number): void => {
  current = { durationMs, startedAt: performance.now() }
  value.setValue(toValue)
  current = undefined
}
