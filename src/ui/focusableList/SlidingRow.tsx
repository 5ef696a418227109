import type { ViewStyle } from 'react-native'
import Animated, { type CSSStyle } from 'react-native-reanimated'

/** A view whose transitions run beside the program, so that a slide costs a key press nothing. */
export const SlidingRow = Animated.View

export const getSlideTransition = (durationMs: number): CSSStyle<ViewStyle> => ({
  transitionProperty: 'transform',
  transitionDuration: `${durationMs}ms`,
  transitionTimingFunction: 'linear',
})
