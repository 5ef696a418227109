import { getParentalPinStore } from '../../../parental/parentalStores'
import { localStorage } from '../../../platform/localStorage'
import { store } from '../../../stores/store'

/** Applies the stored resume timeout and the household's age threshold. Call it before the first playback. */
export const initTimeouts = (): void => {
  const minutes = Number(localStorage.getItem('liveTimeout'))
  if (minutes) store.player.resumeLiveTimeout = minutes

  const { ageThreshold } = getParentalPinStore()
  if (ageThreshold) store.session.ageRestrictionLevel = ageThreshold
}
