import { ONE_MINUTE_MILLISECONDS } from '@/localization/time'
import { navigationServices } from '@/navigation/navigationServices'
import { sessionStore } from '@/parental/sessionStore'
import { closePlayerOverlays } from '../closePlayerOverlays'
import { isAtPicture } from '../isPictureSeen'
import { playerStore } from '../PlayerStore'
import { backToLive, togglePlayerPlayPause } from './playbackControls'

let longPause: ReturnType<typeof setTimeout> | undefined

const endLongPause = (): void => {
  // The pause may have been refused, or ended in another way than by the toggle.
  if (!playerStore.isPaused || playerStore.isLoading) return
  if (playerStore.isLive) {
    sessionStore.resetAgeRestriction()
    backToLive()
  } else if (isAtPicture()) {
    // Whoever has gone on to another page stays there.
    closePlayerOverlays()
    navigationServices.goBack()
  }
}

export const forgetLongPause = (): void => clearTimeout(longPause)

/**
 * Pauses and resumes what the player screen shows, also from the zapper and the details above it. After a long pause a
 * broadcast goes back to live, and anything else is closed.
 */
export const togglePlayPause = (): void => {
  forgetLongPause()
  if (playerStore.isPlaying)
    longPause = setTimeout(endLongPause, playerStore.resumeLiveTimeout * ONE_MINUTE_MILLISECONDS)
  togglePlayerPlayPause()
}
