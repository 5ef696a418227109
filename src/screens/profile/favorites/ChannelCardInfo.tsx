import { AssetPresentationRatioEnum, type Linear } from '@integration'
import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { dip, isTV } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { Picture } from '@/ui/images/Picture'
import { IMAGE_URL_PREFIX_NO_STRETCH } from '@/ui/layout'
import { styleHelpers } from '@/ui/styleHelpers'
import { FAVORITES_DESCRIPTION_SCALE } from '@/ui/textScales'
import { getSettingsTheme } from '@/ui/theme/screenThemes'

export const StarToggle = ({ style, isOutline }: { style?: StyleProp<ImageStyle>; isOutline: boolean }) => (
  <Icon name={isOutline ? 'starOutline' : 'favorite'} style={[styles.star, isOutline && styles.outline, style]} />
)

interface ChannelCardInfoProps {
  logoUrl: string | undefined
  title: string | undefined
  isFavorite: boolean
  outerBoxStyle: StyleProp<ViewStyle>
  innerBoxStyle: StyleProp<ViewStyle>
  channelLogoContainer: StyleProp<ViewStyle>
  starToggleStyle: StyleProp<ImageStyle>
  logoStyle: StyleProp<ImageStyle>
  channelTextStyle: StyleProp<TextStyle>
}

export const getChannelLook = ({ data }: Linear) => ({
  logoUrl: data.images[AssetPresentationRatioEnum['16x9']]?.url,
  title: data.title,
})

export const ChannelCardInfo = ({ logoUrl, title, isFavorite, ...look }: ChannelCardInfoProps) => {
  const font = font400(getSettingsTheme().fontSize * FAVORITES_DESCRIPTION_SCALE, COLORS.light70)
  return (
    <View style={look.outerBoxStyle} aria-label={title} testID={isFavorite ? 'favoriteChannel' : 'channel'}>
      <View style={[styles.box, look.innerBoxStyle]}>
        <View style={[styleHelpers.flexOneCentered, look.channelLogoContainer]}>
          {logoUrl ? (
            <Picture
              source={{ uri: logoUrl + IMAGE_URL_PREFIX_NO_STRETCH }}
              resizeMode="contain"
              style={look.logoStyle}
            />
          ) : (
            <FastText numberOfLines={1} style={[font, look.channelTextStyle]}>
              {title}
            </FastText>
          )}
        </View>
        <StarToggle isOutline={!isFavorite} style={look.starToggleStyle} />
      </View>
    </View>
  )
}

const STAR_SIZE = isTV ? dip(24) : 16

const styles = StyleSheet.create({
  box: { justifyContent: 'center', backgroundColor: COLORS.light10 },
  star: { position: 'absolute', width: STAR_SIZE, height: STAR_SIZE },
  outline: { opacity: 0.6 },
})
