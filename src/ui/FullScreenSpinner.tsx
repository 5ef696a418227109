import { ActivityIndicator, type ActivityIndicatorProps, StyleSheet, View } from 'react-native'
import { addAlpha, COLORS } from './colors'
import type { Theme } from './theme/Theme'

const BACKDROP_ALPHA = 0.66

interface FullScreenSpinnerProps {
  theme: Pick<Theme, 'backgroundColor'>
  size?: ActivityIndicatorProps['size']
  indicatorStyle?: ActivityIndicatorProps['style']
}

/** Dims its parent and keeps touches from reaching it. */
export const FullScreenSpinner = ({ theme, size = 'large', indicatorStyle }: FullScreenSpinnerProps) => (
  <View
    style={[styles.overlay, { backgroundColor: addAlpha(theme.backgroundColor, BACKDROP_ALPHA) }]}
    testID="fullScreenSpinner"
  >
    <ActivityIndicator color={COLORS.grayscale6} size={size} style={indicatorStyle} />
  </View>
)

const styles = StyleSheet.create({
  overlay: { position: 'absolute', inset: 0, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
})
