/*
 * Draws a channel's logo, fitted whole into its box.
 */
import { memo } from 'react'
import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native'
import { dip } from '@/platform/device'
import { Picture } from '@/ui/images/Picture'

/**
 * A given `style` replaces the default size instead of adding to it, so it has to bring its own.
 */
export const CardChannelLogo = memo(({ url, style }: { url: string; style?: StyleProp<ImageStyle> }) => (
  <Picture source={{ uri: url }} resizeMode="contain" style={style ?? styles.logo} />
))

const styles = StyleSheet.create({
  logo: { width: dip(77), height: dip(44) },
})
