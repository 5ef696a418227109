/*
 * Holds the poster sizes for each kind of device and builds the address of the picture that stands
 * in for a missing poster. The sizes are chosen once, when the module loads.
 */
import { getStaticAssetsUrl } from '@/localization/i18n'
import { deviceSelect, dip } from '@/platform/device'

/**
 * The values are part of the default posters' file names.
 */
export enum PosterOrientationEnum {
  landscape = 'landscape',
  portrait = 'portrait',
}

export interface PosterSize {
  width: number
  height: number
}

export const DEFAULT_POSTER_RATIO = '16x9'

const PHONE_POSTER_SIZE = { width: 130, height: 190 }

/** A phone draws a landscape poster across the screen, and uses this size only to request the picture. */
export const LANDSCAPE_POSTER_SIZE: PosterSize = deviceSelect({
  tv: { width: dip(700), height: dip(375) },
  tablet: { width: 468, height: 250 },
  phone: PHONE_POSTER_SIZE,
})

export const PORTRAIT_POSTER_SIZE: PosterSize = deviceSelect({
  tv: { width: dip(505), height: dip(757) },
  tablet: { width: 250, height: 376 },
  phone: PHONE_POSTER_SIZE,
})

/**
 * For `portrait` the address ends in `default-image-portrait.png`.
 */
export const getDefaultPosterUrl = (orientation: `${PosterOrientationEnum}`): string =>
  `${getStaticAssetsUrl() ?? ''}assets/stb/common/default-image-${orientation}.png`
