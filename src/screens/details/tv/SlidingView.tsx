/*
 * Moves its children with a transform and lets a transition animate a change of x or y. The caller
 * passes only the target, and no former offset is kept here.
 */
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { MovingView } from '@/ui/port/motion'

interface SlidingViewProps {
  x?: number
  y?: number
  durationMs: number
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** Slides to each new offset from wherever it stands. */
export const SlidingView = ({ x = 0, y = 0, durationMs, style, children }: SlidingViewProps) => {
  // Only the transform is animated, so other changes of style apply at once.
  const motion = {
    transform: [{ translateX: x }, { translateY: y }],
    transitionProperty: 'transform',
    transitionDuration: `${durationMs}ms`,
  }
  return <MovingView style={[style, motion]}>{children}</MovingView>
}
