import { LinearGradient } from 'expo-linear-gradient'
import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { isTV } from '@/platform/device'
import { COLORS } from '@/ui/colors'

export const TOP_GRADIENT_COLORS = [COLORS.dark70, COLORS.dark0] as const
export const BOTTOM_GRADIENT_COLORS = [COLORS.dark0, COLORS.dark70] as const

/** Darkens the picture under the header and the controls. */
export const Shades = memo(() => (
  <>
    <LinearGradient colors={TOP_GRADIENT_COLORS} style={styles.top} />
    <LinearGradient colors={BOTTOM_GRADIENT_COLORS} style={styles.bottom} />
  </>
))

const shade = { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' } as const

const styles = StyleSheet.create({
  top: { ...shade, top: 0, height: isTV ? '27%' : '50%' },
  bottom: { ...shade, bottom: 0, height: isTV ? '37%' : '50%' },
})
