import { reaction } from 'mobx'
import { getParentalPinStore } from './parentalStores'
import { ACCESS_LEVEL_NOT_RESTRICTED } from './pinConstants'
import { sessionStore } from './sessionStore'

/**
 * Applies the household's age limit as soon as it is known: the channel keys open the player before the home page has
 * started. Returns its disposer.
 */
export const followAgeThreshold = (): (() => void) =>
  reaction(
    () => getParentalPinStore().ageThreshold,
    threshold => {
      if (threshold && sessionStore.ageRestrictionLevel === ACCESS_LEVEL_NOT_RESTRICTED)
        sessionStore.ageRestrictionLevel = threshold
    },
    { fireImmediately: true },
  )
