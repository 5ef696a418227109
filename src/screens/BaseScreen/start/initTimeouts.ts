import { getParentalPinStore } from '@/parental/parentalStores'
import { sessionStore } from '@/parental/sessionStore'
import { localStorage } from '@/platform/localStorage'
import { playerStore } from '@/player/PlayerStore'

/** Applies the stored resume timeout and the household's age threshold. Call it before the first playback. */
export const initTimeouts = (): void => {
  const minutes = Number(localStorage.getItem('liveTimeout'))
  if (minutes) playerStore.resumeLiveTimeout = minutes

  const { ageThreshold } = getParentalPinStore()
  if (ageThreshold) sessionStore.ageRestrictionLevel = ageThreshold
}
