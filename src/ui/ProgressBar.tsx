import { memo } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { deviceSelect, dip } from '@/platform/device'
import { COLORS } from './colors'
import { Placeholder } from './placeholders'
import { FastView } from './port/FastView'

const HEIGHT = deviceSelect({ tv: dip(7), tablet: 2, phone: 2 })

interface ProgressBarProps {
  /** In percent. */
  progress?: number | undefined
  barStyle?: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
  color?: string | undefined
}

export const ProgressBar = memo(({ progress = 0, barStyle, style, color = COLORS.grayscale6 }: ProgressBarProps) => (
  <FastView style={[styles.track, style]}>
    <FastView style={[styles.fill, barStyle, { width: `${progress}%`, backgroundColor: color }]} />
  </FastView>
))

export const ProgressBarPlaceholder = ({ style }: Pick<ProgressBarProps, 'style'>) => (
  <Placeholder style={[styles.size, style]} />
)

const size = { height: HEIGHT, borderRadius: HEIGHT / 2 }

const styles = StyleSheet.create({
  size,
  track: { ...size, backgroundColor: COLORS.light30, overflow: 'hidden' },
  fill: { height: '100%' },
})
