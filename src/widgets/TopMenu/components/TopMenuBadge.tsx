import { StyleSheet, View } from 'react-native'
import { dip } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font700 } from '@/ui/fonts'
import { LEAST_TEXT_SIZE } from '@/ui/textScales'
import type { Theme } from '@/ui/theme/Theme'

export const TopMenuBadge = ({ text, theme }: { text: string; theme: Theme }) => {
  // Without a connection there may be no operator's design, and so only the small default size.
  const size = Math.max(theme.fontSize, LEAST_TEXT_SIZE)
  return (
    <View style={styles.field} testID="notificationBadge">
      <FastText numberOfLines={1} style={[font700(size, COLORS.grayscale1), { lineHeight: dip(size * 1.1) }]}>
        {text}
      </FastText>
    </View>
  )
}

const styles = StyleSheet.create({
  field: {
    position: 'absolute',
    top: dip(44),
    minWidth: dip(30),
    alignItems: 'center',
    right: -dip(8),
    paddingHorizontal: dip(5),
    borderRadius: dip(5),
    backgroundColor: COLORS.grayscale6,
  },
})
