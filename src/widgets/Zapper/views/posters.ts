import { appStore, getImageByHeight, type ImageMap } from '@integration'
import { IMAGE_URL_PREFIX_NO_STRETCH } from '@/ui/layout'
import {
  ZAPPER_POSTER_HORIZONTAL_HEIGHT,
  ZAPPER_POSTER_HORIZONTAL_WIDTH,
  ZAPPER_POSTER_VERTICAL_HEIGHT,
  ZAPPER_POSTER_VERTICAL_WIDTH,
} from '../constants'

export interface Poster {
  url: string | undefined
  width: number
  height: number
}

const LOGO_RATIO = '16x9'

export const isAspectRatioHorizontal = (ratio: string): boolean => ratio === '16x9' || ratio === '5x3'

const getPosterRatio = (): string => appStore.rootStore?.zapper?.imageRatio ?? LOGO_RATIO

const getPosterSize = () =>
  isAspectRatioHorizontal(getPosterRatio())
    ? { width: ZAPPER_POSTER_HORIZONTAL_WIDTH, height: ZAPPER_POSTER_HORIZONTAL_HEIGHT }
    : { width: ZAPPER_POSTER_VERTICAL_WIDTH, height: ZAPPER_POSTER_VERTICAL_HEIGHT }

export const getProgramPoster = (images: ImageMap | undefined): Poster =>
  images
    ? getImageByHeight(getPosterSize().height, getPosterRatio(), images)
    : { url: undefined, width: ZAPPER_POSTER_HORIZONTAL_HEIGHT, height: ZAPPER_POSTER_HORIZONTAL_HEIGHT }

/** For a gap in the guide: the channel's logo, in a box of a poster's size. */
export const getProgramDefaultPoster = (channelImages: ImageMap | undefined): Poster => ({
  url: channelImages?.[LOGO_RATIO]?.url,
  ...getPosterSize(),
})

export const getChannelLogoUrl = (channelImages: ImageMap | undefined): string | undefined => {
  const url = channelImages?.[LOGO_RATIO]?.url
  return url && url + IMAGE_URL_PREFIX_NO_STRETCH
}
