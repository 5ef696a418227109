/*
 * Stacks its children with an even gap between them; the caller's style comes last and can replace
 * that gap.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { dip } from '@/platform/device'

interface DTButtonListProps {
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

export const DTButtonList = ({ style, children }: DTButtonListProps) => (
  <View style={[styles.list, style]}>{children}</View>
)

const styles = StyleSheet.create({
  list: { gap: dip(20) },
})
