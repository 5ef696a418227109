import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { dip } from '@/platform/device'
import { COLORS } from './colors'
import { keyframes, MovingView } from './port/motion'

interface SpinnerProps {
  /** Width and height, in layout units. */
  size?: number
  color?: string
  style?: StyleProp<ViewStyle>
}

export const Spinner = ({ size = dip(32), color = COLORS.grayscale6, style }: SpinnerProps) => (
  <MovingView
    role="progressbar"
    style={[
      styles.ring,
      { width: size, height: size, borderRadius: size / 2, borderWidth: size / 10, borderTopColor: color },
      style,
    ]}
  />
)

const styles = StyleSheet.create({
  ring: {
    borderColor: COLORS.light20,
    ...keyframes({ to: { transform: [{ rotate: '360deg' }] } }),
    animationDuration: '900ms',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  } as ViewStyle,
})
