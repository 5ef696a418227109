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

/** The browser slides by itself. */
export const SlidingRow = ({ style, children }: SlidingRowProps) => <div {...toViewProps(style)}>{children}</div>

/**
 * Ending a transition keeps the browser's main thread busy for several frames. So this one goes on while the row
 * already stands still: a held key starts the next slide before, and only the last one has to end.
 */
export const getSlideTransition = (durationMs: number): CSSStyle<ViewStyle> => ({
  transitionProperty: 'transform',
  transitionDuration: `${durationMs + REST_MS}ms`,
  transitionTimingFunction: `linear(0, 1 ${(100 * durationMs) / (durationMs + REST_MS)}%, 1)` as 'linear',
})
