import { RatingProviderEnum } from '../constants/assets'
import { toBoolean } from '../utils/toBoolean'
import type { PlainMetas, PlainTags } from './plainMetadata'

const parseAge = (tags: PlainTags) => Number.parseInt(tags.ParentalRating?.[0] ?? '', 10)

/** The age that a title is made for; 0 when it names none. */
export const getParentalRating = (tags: PlainTags) => parseAge(tags) || 0

/** The title has a rating, but nobody knows for which age, as with "R". */
export const isParentalRatingUnclear = (tags: PlainTags) =>
  Boolean(tags.ParentalRating?.[0]?.trim()) && Number.isNaN(parseAge(tags))

export const getAdult = (metas: PlainMetas) => toBoolean(metas.Adult)

/** Which meta holds a provider's rating, in the order in which ratings show. */
export const ratingMetaKeys: Record<RatingProviderEnum, string> = {
  [RatingProviderEnum.imdb]: 'imdb-rating',
  [RatingProviderEnum.brelo]: 'brelo-rating',
  [RatingProviderEnum.kp]: 'KpRating',
  [RatingProviderEnum.tvprofi]: 'tvprofi-rating',
  [RatingProviderEnum.star]: 'star_rating',
  [RatingProviderEnum.serialzone]: 'serialzone-rating',
}

export interface AssetRating {
  ratingProvider: RatingProviderEnum
  presentRatingSourceLogo: boolean
  /** As the provider counts: stars, points or percent. */
  stars: string
}

export const getAllRates = ({ metas }: { metas: PlainMetas }, limit = 3): AssetRating[] =>
  Object.entries(ratingMetaKeys)
    .filter(([, meta]) => metas[meta])
    .slice(0, limit)
    .map(([provider, meta]) => ({
      ratingProvider: provider as RatingProviderEnum,
      presentRatingSourceLogo: true,
      stars: String(metas[meta]),
    }))
