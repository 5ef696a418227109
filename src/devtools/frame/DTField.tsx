/*
 * Shows a caption with its value below it, in font sizes picked by device.
 */
import { StyleSheet, View } from 'react-native'
import { deviceSelect } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'

/** A value under its caption. */
export const DTField = ({ caption, value }: { caption: string; value: string }) => (
  <View>
    <FastText style={styles.caption}>{caption}</FastText>
    <FastText style={styles.value}>{value}</FastText>
  </View>
)

/**
 * The value is 4 larger than its caption on every device, for example 24 over 20 on TV.
 */
const styles = StyleSheet.create({
  caption: font400(deviceSelect({ tv: 20, tablet: 14, phone: 14 }), COLORS.light60),
  value: font400(deviceSelect({ tv: 24, tablet: 18, phone: 18 }), COLORS.grayscale6),
})
