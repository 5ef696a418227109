import type { Animated } from 'react-native'

let currentMs = 0

/** For a value's listeners: how long the change that they are told of should take. 0 unless it is a glide. */
export const getGlideMs = (): number => currentMs

/** The value is at its target at once, and its `TranslatedView`s slide after it. */
export const glide = (value: Animated.Value, toValue: number, durationMs: number): void => {
  currentMs = durationMs
  value.setValue(toValue)
  currentMs = 0
}
