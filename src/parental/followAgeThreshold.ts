import { reaction } from 'mobx'
import { getParentalPinStore } from './parentalStores'
import { ACCESS_LEVEL_NOT_RESTRICTED } from './pinConstants'
import { sessionStore } from './sessionStore'

/**
 * Applies the household's age limit as soon as it is known: the channel keys open the player before the home page has
 * started. A limit that changes later doesn't take back what a PIN has unlocked. Returns its disposer.
 */
export const followAgeThreshold = (): (() => void) =>
  reaction(
    () => getParentalPinStore().ageThreshold ?? ACCESS_LEVEL_NOT_RESTRICTED,
    (threshold, earlier = ACCESS_LEVEL_NOT_RESTRICTED) => sessionStore.changeThreshold(earlier, threshold),
    { fireImmediately: true },
  )
