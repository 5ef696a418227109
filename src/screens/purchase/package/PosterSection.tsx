import { StyleSheet, View, type ViewStyle } from 'react-native'
import { deviceSelect, isPhone } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FadeInImage } from '@/ui/FadeInImage'
import { FastText } from '@/ui/FastText'
import { font600 } from '@/ui/fonts'
import { PURCHASE_TITLE_SCALE } from '@/ui/textScales'
import type { Theme } from '@/ui/theme/Theme'
import type { PackageData } from './useSubscriptionPurchase'

interface PosterSectionProps {
  theme: Theme
  data: PackageData
  posterUrl: string | undefined
}

export const PosterSection = ({ theme, data, posterUrl }: PosterSectionProps) => (
  <View style={styles.section} testID="packagePoster">
    <FadeInImage source={{ uri: posterUrl }} resizeMode="cover" style={styles.poster} />
    {isPhone ? (
      <FastText style={[styles.title, font600(theme.fontSize * PURCHASE_TITLE_SCALE, theme.textColor)]}>
        {data.title}
      </FastText>
    ) : null}
  </View>
)

const styles = StyleSheet.create({
  section: deviceSelect<ViewStyle, ViewStyle, ViewStyle>({
    tv: { width: '41%', backgroundColor: COLORS.light10 },
    tablet: {},
    phone: { flexDirection: 'row', alignItems: 'flex-end', gap: 20 },
  }),
  poster: deviceSelect({
    tv: { width: '100%', height: '100%' } as const,
    tablet: { width: 370, height: 500 },
    phone: { width: 130, height: 175 },
  }),
  title: { flex: 1 },
})
