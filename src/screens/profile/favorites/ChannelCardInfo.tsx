import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { AssetPresentationRatioEnum, type Linear } from '../../../../integration'
import { dip, isTV } from '../../../platform/device'
import { COLORS } from '../../../ui/colors'
import { FastText } from '../../../ui/FastText'
import { font400 } from '../../../ui/fonts'
import { Icon } from '../../../ui/icons/Icon'
import { IMAGE_URL_PREFIX_NO_STRETCH } from '../../../ui/layout'
import { CachedImage } from '../../../ui/port/CachedImage'
import { FAVORITES_DESCRIPTION_SCALE } from '../../../ui/textScales'
import { getSettingsTheme } from '../../../ui/theme/screenThemes'

export const StarToggle = ({ style, isOutline }: { style?: StyleProp<ImageStyle>; isOutline: boolean }) => (
  <Icon name={isOutline ? 'starOutline' : 'favorite'} style={[styles.star, isOutline && styles.outline, style]} />
)

interface ChannelCardInfoProps {
  logoUrl: string | undefined
  title: string | undefined
  isFavorite: boolean
  outerBoxStyle: StyleProp<ViewStyle>
}

export const getChannelLook = ({ data }: Linear) => ({
  logoUrl: data.images[AssetPresentationRatioEnum['16x9']]?.url,
  title: data.title,
})

export const ChannelCardInfo = ({ logoUrl, title, isFavorite, outerBoxStyle }: ChannelCardInfoProps) => (
  <View style={[styles.box, outerBoxStyle]} aria-label={title} testID={isFavorite ? 'favoriteChannel' : 'channel'}>
    {logoUrl ? (
      <CachedImage source={{ uri: logoUrl + IMAGE_URL_PREFIX_NO_STRETCH }} resizeMode="contain" style={styles.logo} />
    ) : (
      <FastText
        numberOfLines={1}
        style={font400(getSettingsTheme().fontSize * FAVORITES_DESCRIPTION_SCALE, COLORS.light70)}
      >
        {title}
      </FastText>
    )}
    <StarToggle isOutline={!isFavorite} />
  </View>
)

const STAR_SIZE = isTV ? dip(24) : 16

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: isTV ? dip(4) : 10,
    paddingHorizontal: isTV ? dip(50) : 32,
    borderRadius: dip(5),
    backgroundColor: COLORS.light10,
  },
  logo: { width: '100%', height: '100%' },
  star: { position: 'absolute', left: isTV ? dip(15) : 10, width: STAR_SIZE, height: STAR_SIZE },
  outline: { opacity: 0.6 },
})
