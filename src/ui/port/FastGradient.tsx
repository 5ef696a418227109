/*
 * Draws the gradient natively; `horizontal` is turned into start and end points, and otherwise the
 * library's own direction, downwards, holds.
 */
import { LinearGradient } from 'expo-linear-gradient'
import type { FastGradientProps } from './FastGradientProps'

const LEFT_TO_RIGHT = { start: { x: 0, y: 0.5 }, end: { x: 1, y: 0.5 } }

export const FastGradient = ({ horizontal, ...props }: FastGradientProps) => (
  <LinearGradient {...props} {...(horizontal && LEFT_TO_RIGHT)} />
)
