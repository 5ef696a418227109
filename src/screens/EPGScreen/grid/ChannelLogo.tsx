import type { Linear } from '@integration'
import type { ImageStyle, StyleProp } from 'react-native'
import { VISIBLE_CHANNEL_COUNT } from '@/guide/geometry'
import { Picture } from '@/ui/images/Picture'
import { IMAGE_URL_PREFIX_NO_STRETCH } from '@/ui/layout'
import { prefetchImages } from '@/ui/port/prefetchImages'

export const getLogoUrl = ({ data }: Linear): string | undefined => data.images?.['16x9']?.url

const toUri = (url: string) => url + IMAGE_URL_PREFIX_NO_STRETCH

/** Loads the logos of the page of rows that starts at `row`, and of the pages before and after it. */
export const prefetchLogos = (channels: Linear[], row: number): void => {
  const near = channels.slice(Math.max(row - VISIBLE_CHANNEL_COUNT - 1, 0), row + 2 * VISIBLE_CHANNEL_COUNT + 1)
  prefetchImages(near.flatMap(channel => getLogoUrl(channel) ?? []).map(toUri))
}

export const ChannelLogo = ({ url, style }: { url: string; style: StyleProp<ImageStyle> }) => (
  <Picture source={{ uri: toUri(url) }} resizeMode="contain" style={style} />
)
