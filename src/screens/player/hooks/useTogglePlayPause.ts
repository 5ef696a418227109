import { useCallback } from 'react'
import { useTimeout } from '@/hooks/useTimeout'
import { ONE_MINUTE_MILLISECONDS } from '@/localization/time'
import { navigationServices } from '@/navigation/navigationServices'
import { sessionStore } from '@/parental/sessionStore'
import { backToLive, togglePlayerPlayPause } from '@/player/control/playbackControls'
import { playerStore } from '@/player/PlayerStore'

const endLongPause = (): void => {
  // The pause may have been refused, or ended in another way than by the toggle.
  if (!playerStore.isPaused || playerStore.isLoading) return
  if (playerStore.isLive) {
    sessionStore.resetAgeRestriction()
    backToLive()
  } else navigationServices.goBack()
}

/** Pauses and resumes. After a long pause a broadcast goes back to live, and anything else is closed. */
export const useTogglePlayPause = (): (() => void) => {
  const timeout = useTimeout()
  return useCallback(() => {
    if (playerStore.isPlaying) timeout.start(endLongPause, playerStore.resumeLiveTimeout * ONE_MINUTE_MILLISECONDS)
    else timeout.clear()
    togglePlayerPlayPause()
  }, [timeout])
}
