import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { dip } from '@/platform/device'
import { COLORS } from './colors'
import { keyframes, MovingText, MovingView } from './port/motion'

/** A pulsing style for a view whose content is loading. */
export const usePlaceholderAnimation = (): ViewStyle => styles.pulsing

interface PlaceholderProps {
  /** Wins over a background in the style. */
  backgroundColor?: string | undefined
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

export const Placeholder = ({ backgroundColor = COLORS.light20, style, children }: PlaceholderProps) => (
  <MovingView style={[styles.block, style, { backgroundColor }, usePlaceholderAnimation()]}>{children}</MovingView>
)

interface TextPlaceholderProps {
  style?: StyleProp<TextStyle>
  /** A sample text. It isn't seen, and gives the block its size. */
  children?: string | undefined
}

export const TextPlaceholder = ({ style, children }: TextPlaceholderProps) => (
  <MovingText style={[styles.text, style, styles.unseen, usePlaceholderAnimation()]}>{children}</MovingText>
)

const styles = StyleSheet.create({
  block: { borderRadius: dip(5) },
  text: { borderRadius: dip(5), backgroundColor: COLORS.light20 },
  unseen: { color: COLORS.transparent },
  pulsing: {
    ...keyframes({ from: { opacity: 0.7 }, to: { opacity: 1 } }),
    animationDuration: '800ms',
    animationDirection: 'alternate',
    animationIterationCount: 'infinite',
  } as ViewStyle,
})
