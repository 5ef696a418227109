import { getAssetRestrictions } from './getAssetRestrictions'
import type { ConditionResult } from './runWithParentalCheck'
import { sessionStore } from './sessionStore'

/** Whether the asset is above the level: that of the screen in front, unless another is given. */
export const conditionAssetRestricted = (
  asset?: object | null,
  level = sessionStore.ageRestrictionLevel,
): ConditionResult => {
  if (!asset) return { checkRequired: false }
  const { requiredAccessLevel, isAdult } = getAssetRestrictions(asset)
  return {
    checkRequired: requiredAccessLevel > level,
    data: { type: 'asset', ageRestriction: requiredAccessLevel, isAdult },
  }
}
