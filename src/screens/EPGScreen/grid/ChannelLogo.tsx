import type { ImageStyle, StyleProp } from 'react-native'
import type { Linear } from '../../../../integration'
import { IMAGE_URL_PREFIX_NO_STRETCH } from '../../../ui/layout'
import { CachedImage } from '../../../ui/port/CachedImage'

export const getLogoUrl = ({ data }: Linear): string | undefined => data.images?.['16x9']?.url

export const ChannelLogo = ({ url, style }: { url: string; style: StyleProp<ImageStyle> }) => (
  <CachedImage source={{ uri: url + IMAGE_URL_PREFIX_NO_STRETCH }} resizeMode="contain" style={style} />
)
