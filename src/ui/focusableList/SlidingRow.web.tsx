import type { ComponentType } from 'react'
import { View, type ViewProps, type ViewStyle } from 'react-native'
import type { CSSStyle } from 'react-native-reanimated'

/** Longer than a held key pauses between two moves. */
const REST_MS = 250

/** The browser slides by itself. */
export const SlidingRow = View as ComponentType<
  Omit<ViewProps, 'style'> & { style?: (CSSStyle<ViewStyle> | ViewStyle)[] }
>

/**
 * Ending a transition keeps the browser's main thread busy for several frames. So this one goes on while the row
 * already stands still: a held key starts the next slide before, and only the last one has to end.
 */
export const getSlideTransition = (durationMs: number): CSSStyle<ViewStyle> => ({
  transitionProperty: 'transform',
  transitionDuration: `${durationMs + REST_MS}ms`,
  transitionTimingFunction: `linear(0, 1 ${(100 * durationMs) / (durationMs + REST_MS)}%, 1)` as 'linear',
})
