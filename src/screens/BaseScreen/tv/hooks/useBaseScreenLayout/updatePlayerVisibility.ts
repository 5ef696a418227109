import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { setPlayerVisibility } from '@/player/bridge/nativeCommands'
import { setPictureInView } from '@/player/isPictureSeen'
import { playerStore } from '@/player/PlayerStore'
import { calculateMaxiPlayerHeight } from '../../../maxiPlayer/frame'

/** Hides the video once the column has moved the inline player out of sight, and shows it when that returns. */
export const updatePlayerVisibility = (link: string, offset: number, width: number): void => {
  const { isPlayerVisible, isPlaying, isPaused } = playerStore
  const isInView = offset >= -calculateMaxiPlayerHeight(width)
  setPictureInView(link, isInView)
  if (!isInView) {
    if (isPlayerVisible && navigationServices.getCurrentScreen() !== Screens.PlayerScreen) setPlayerVisibility(false)
  } else if (!isPlayerVisible && (isPlaying || isPaused)) setPlayerVisibility(true)
}
