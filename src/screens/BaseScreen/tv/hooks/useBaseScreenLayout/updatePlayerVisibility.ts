import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { setPlayerVisibility } from '@/player/bridge/nativeCommands'
import { playerStore } from '@/player/PlayerStore'
import { calculateMaxiPlayerHeight } from '../../../maxiPlayer/frame'

/** Hides the video once the column has moved the inline player out of sight, and shows it when that returns. */
export const updatePlayerVisibility = (offset: number, width: number): void => {
  const { isPlayerVisible, isPlaying, isPaused } = playerStore
  if (offset < -calculateMaxiPlayerHeight(width)) {
    if (isPlayerVisible && navigationServices.getCurrentScreen() !== Screens.PlayerScreen) setPlayerVisibility(false)
  } else if (!isPlayerVisible && (isPlaying || isPaused)) setPlayerVisibility(true)
}
