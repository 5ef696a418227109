import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'
import { dip } from '../platform/device'
import { COLORS } from './colors'

const turn = { to: { transform: [{ rotate: '360deg' }] } }

interface SpinnerProps {
  /** Of its side. */
  size?: number
  color?: string
  style?: StyleProp<ViewStyle>
}

/** Tells that something is on its way. */
export const Spinner = ({ size = dip(32), color = COLORS.grayscale6, style }: SpinnerProps) => (
  <Animated.View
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
    animationName: turn,
    animationDuration: 900,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  } as ViewStyle,
})
