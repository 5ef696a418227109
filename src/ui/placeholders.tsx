import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated'
import { dip } from '../platform/device'
import { AnimatedFastText } from './animation/AnimatedFastText'
import { COLORS } from './colors'

const pulse: CSSAnimationProperties = {
  animationName: { from: { opacity: 0.7 }, to: { opacity: 1 } },
  animationDuration: 800,
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
}

/** A style that lets a view breathe while its content loads. */
export const usePlaceholderAnimation = () => pulse

interface PlaceholderProps {
  /** Wins over a background in the style. */
  backgroundColor?: string | undefined
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

export const Placeholder = ({ backgroundColor = COLORS.light20, style, children }: PlaceholderProps) => (
  <Animated.View style={[styles.block, style, { backgroundColor }, pulse]}>{children}</Animated.View>
)

interface TextPlaceholderProps {
  style?: StyleProp<TextStyle>
  /** A sample text. It isn't seen, and gives the block its size. */
  children?: string | undefined
}

export const TextPlaceholder = ({ style, children }: TextPlaceholderProps) => (
  <AnimatedFastText style={[styles.text, style, styles.unseen, pulse]}>{children}</AnimatedFastText>
)

const styles = StyleSheet.create({
  block: { borderRadius: dip(5) },
  text: { borderRadius: dip(5), backgroundColor: COLORS.light20 },
  unseen: { color: COLORS.transparent },
})
