import type { ViewStyle } from 'react-native'
import Animated, { type CSSStyle } from 'react-native-reanimated'

/** Its transitions run on the UI thread, so sliding doesn't delay key handling. */
export const SlidingRow = Animated.View

export const getSlideTransition = (durationMs: number): CSSStyle<ViewStyle> => ({
  transitionProperty: 'transform',
  transitionDuration: `${durationMs}ms`,
  transitionTimingFunction: 'linear',
})

/** Only the browser needs to be told. */
export const KEPT_LAYER: ViewStyle = {}
