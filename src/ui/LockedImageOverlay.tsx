import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { addAlpha } from './colors'
import type { Theme } from './theme/Theme'

interface LockedImageOverlayProps {
  lockImage: ReactNode
  imageGradientOverlayStyle?: StyleProp<ViewStyle>
  theme: Theme
  height: DimensionValue
  width: DimensionValue
}

/** Darkens what lies under it and puts a lock in the middle. */
export const LockedImageOverlay = ({
  lockImage,
  imageGradientOverlayStyle,
  theme: { backgroundColor },
  height,
  width,
}: LockedImageOverlayProps) => (
  <View style={[StyleSheet.absoluteFill, { height, width }]}>
    <LinearGradient
      colors={[addAlpha(backgroundColor, 0.6), addAlpha(backgroundColor, 0.8)]}
      style={[StyleSheet.absoluteFill, imageGradientOverlayStyle]}
    />
    <View style={[StyleSheet.absoluteFill, styles.centred]}>{lockImage}</View>
  </View>
)

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
})
