import type { ViewStyle } from 'react-native'

/** The style that makes a `MovingView` animate changes of one property. */
export const transition = (property: 'opacity' | 'transform', durationMs: number) =>
  ({ transitionProperty: property, transitionDuration: `${durationMs}ms` }) as ViewStyle
