import { Linear } from '../../../integration'
import { playerStore } from '../PlayerStore'

/** Milliseconds from the programme's start to the picture, which on a channel runs some seconds behind the clock. */
export const getPicturePosition = (): number => {
  const { asset, livePlaybackRealProgress, currentProgramTime, currentProgramStartDate } = playerStore
  return asset instanceof Linear && livePlaybackRealProgress
    ? livePlaybackRealProgress * 1000
    : currentProgramTime - currentProgramStartDate
}
