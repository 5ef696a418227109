import { StyleSheet } from 'react-native'
import { dip, isTV } from '@/platform/device'
import type { Theme } from '@/ui/theme/Theme'

export interface WidgetProps {
  theme: Theme
}

/** Between the parts of a row. */
export const INLINE_GAP = isTV ? dip(16) : 8

export const widgetStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: INLINE_GAP },
  wrapping: { flexWrap: 'wrap', rowGap: INLINE_GAP / 2 },
  /** Each widget brings the space above it, so that a hidden one leaves no gap. */
  spaced: { marginTop: isTV ? dip(20) : 10 },
  secondary: { opacity: 0.7 },
  shrinking: { flexShrink: 1 },
})
