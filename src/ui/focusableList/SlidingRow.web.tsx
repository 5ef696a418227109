import type { ReactNode } from 'react'
import type { ViewStyle } from 'react-native'
import type { CSSStyle } from 'react-native-reanimated'
import { toViewProps } from '../../platform/elementProps'

/** Longer than a viewer pauses between two moves through a row. */
const REST_MS = 450

interface SlidingRowProps {
  style?: (CSSStyle<ViewStyle> | ViewStyle)[]
  children?: ReactNode
}

/** Slides by a CSS transition. */
export const SlidingRow = ({ style, children }: SlidingRowProps) => <div {...toViewProps(style)}>{children}</div>

/**
 * Ending a transition blocks the main thread for several frames. So the transition lasts longer than the movement: with
 * a held key the next one starts first, and only the last one ends.
 */
export const getSlideTransition = (durationMs: number): CSSStyle<ViewStyle> => ({
  transitionProperty: 'transform',
  transitionDuration: `${durationMs + REST_MS}ms`,
  transitionTimingFunction: `linear(0, 1 ${(100 * durationMs) / (durationMs + REST_MS)}%, 1)` as 'linear',
})
