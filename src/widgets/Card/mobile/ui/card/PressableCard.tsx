/*
 * Wraps a card's content in a button that dims while pressed.
 */
import type { ReactNode } from 'react'
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

export interface PressableCardProps {
  width?: number | undefined
  height?: number | undefined
  style?: StyleProp<ViewStyle>
  onPress?: (() => void) | undefined
  children?: ReactNode
}

/**
 * Without `onPress` the button is disabled. The caller's `style` can override the width and the
 * height, while the pressed opacity comes last and wins over it.
 */
export const PressableCard = ({ width, height, style, onPress, children }: PressableCardProps) => (
  <Pressable
    testID="card"
    role="button"
    disabled={!onPress}
    onPress={() => onPress?.()}
    style={({ pressed }) => [{ width, height }, style, pressed && styles.pressed]}
  >
    {children}
  </Pressable>
)

const styles = StyleSheet.create({
  pressed: { opacity: 0.7 },
})
