import { getAssetRestrictions } from './getAssetRestrictions'
import type { ConditionResult } from './runWithParentalCheck'
import { sessionStore } from './sessionStore'

export const conditionAssetRestricted = (asset?: object | null): ConditionResult => {
  if (!asset) return { checkRequired: false }
  const { requiredAccessLevel, isAdult } = getAssetRestrictions(asset)
  return {
    checkRequired: requiredAccessLevel > sessionStore.ageRestrictionLevel,
    data: { type: 'asset', ageRestriction: requiredAccessLevel, isAdult },
  }
}
