/*
 * Moves the guide's animated values: one alone in a fixed short step, or several in parallel, each
 * with its own target and duration but all with the same easing, fast at first and slowing towards
 * the end.
 */
import { Animated, Easing } from 'react-native'
import { hasNativeAnimationDriver as useNativeDriver } from '@/platform/animationDriver'
import { glide } from '@/ui/port/glide'

export const EPG_STEP_MS = 100

export interface ScrollTarget {
  value: Animated.Value
  toValue: number
  /** Milliseconds. */
  duration: number
}

export const animateEPGValue = (value: Animated.Value, toValue: number): void => glide(value, toValue, EPG_STEP_MS)

/** The caller starts it. */
export const animateEPGScroll = (targets: readonly ScrollTarget[]): Animated.CompositeAnimation =>
  Animated.parallel(
    targets.map(({ value, ...timing }) =>
      Animated.timing(value, { ...timing, easing: Easing.out(Easing.cubic), useNativeDriver }),
    ),
  )
