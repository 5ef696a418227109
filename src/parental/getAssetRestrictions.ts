import { Linear, Program, Series, VodAsset } from '../../integration'
import { ACCESS_LEVEL_ADULT } from './pinConstants'

export interface AssetRestrictions {
  /** An age in years; 0 for none. */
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
  return { parentalRating, requiredAccessLevel: isAdult ? ACCESS_LEVEL_ADULT : parentalRating, isAdult }
}
