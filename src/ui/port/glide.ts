import { Animated, Easing } from 'react-native'

/** Moves the `TranslatedView`s of a value at an even pace, without asking JavaScript for frames. */
export const glide = (value: Animated.Value, toValue: number, durationMs: number): void =>
  Animated.timing(value, { toValue, duration: durationMs, easing: Easing.linear, useNativeDriver: true }).start()
