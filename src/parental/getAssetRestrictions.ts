import { isParentalRatingUnclear, Linear, Program, Series, VodAsset } from '@integration'
import { ACCESS_LEVEL_ADULT, ACCESS_LEVEL_UNCLEAR } from './pinConstants'

export interface AssetRestrictions {
  /** An age in years; 0 for none, or one that can't be read. */
  parentalRating: number
  requiredAccessLevel: number
  isAdult: boolean
}

/** A channel is judged by its current programme. Anything that is no content has no restrictions. */
export const getAssetRestrictions = (asset?: object | null): AssetRestrictions => {
  if (!(asset instanceof Linear || asset instanceof Program || asset instanceof VodAsset || asset instanceof Series))
    return { parentalRating: 0, requiredAccessLevel: 0, isAdult: false }
  const content = asset instanceof Linear ? asset.currentProgram : asset
  const parentalRating = content?.parentalRating || 0
  const isAdult = Boolean(asset.isAdult || content?.isAdult)
  const ageLevel =
    content?.data.tags && isParentalRatingUnclear(content.data.tags) ? ACCESS_LEVEL_UNCLEAR : parentalRating
  return { parentalRating, requiredAccessLevel: isAdult ? ACCESS_LEVEL_ADULT : ageLevel, isAdult }
}
