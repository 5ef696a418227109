import { ACCESS_LEVEL_ADULT } from './pinConstants'
import { sessionStore } from './sessionStore'

/** Whether a list draws the asset locked. Only for an adult asset does it read, and so observe, the session's level. */
export const shouldAssetBeLocked = (asset: object): boolean =>
  'isAdult' in asset && asset.isAdult === true && sessionStore.ageRestrictionLevel !== ACCESS_LEVEL_ADULT
