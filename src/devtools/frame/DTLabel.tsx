/*
 * Provides the headings of the tools in two sizes, which share one set of props and differ only in
 * their base style. The caller's style is applied last, as when the TV menu sets its own line
 * height.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { deviceSelect, dip } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'

interface DTLabelProps {
  style?: StyleProp<TextStyle>
  children?: ReactNode
}

export const DTLabel = ({ style, children }: DTLabelProps) => (
  <FastText style={[styles.large, style]}>{children}</FastText>
)

/** The label of a section or a field. */
export const DTLabelSmall = ({ style, children }: DTLabelProps) => (
  <FastText style={[styles.small, style]}>{children}</FastText>
)

/**
 * Tablets and phones share one size, and both labels keep the same distance below.
 */
const styles = StyleSheet.create({
  large: { ...font400(deviceSelect({ tv: 60, tablet: 32, phone: 32 }), COLORS.grayscale6), marginBottom: dip(20) },
  small: { ...font400(deviceSelect({ tv: 36, tablet: 22, phone: 22 }), COLORS.grayscale6), marginBottom: dip(20) },
})
