import { Animated, Easing } from 'react-native'
import { hasNativeAnimationDriver as useNativeDriver } from '../platform/animationDriver'

export const EPG_STEP_MS = 100

export interface ScrollTarget {
  value: Animated.Value
  toValue: number
  /** Milliseconds. */
  duration: number
}

export const animateEPGValue = (value: Animated.Value, toValue: number): void =>
  Animated.timing(value, { toValue, duration: EPG_STEP_MS, easing: Easing.linear, useNativeDriver }).start()

/** The caller starts it. */
export const animateEPGScroll = (targets: readonly ScrollTarget[]): Animated.CompositeAnimation =>
  Animated.parallel(
    targets.map(({ value, ...timing }) =>
      Animated.timing(value, { ...timing, easing: Easing.out(Easing.cubic), useNativeDriver }),
    ),
  )
