import { playerStore } from '../PlayerStore'
import { isChannelPicture } from './isChannelPicture'

/**
 * Milliseconds from the programme's start to the picture, which on a channel runs some seconds behind the clock. While a
 * start-over loads, to where it will begin.
 */
export const getPicturePosition = (): number => {
  const { livePlaybackRealProgress, currentProgramTime, currentProgramStartDate } = playerStore
  return isChannelPicture() && livePlaybackRealProgress
    ? livePlaybackRealProgress * 1000
    : currentProgramTime - currentProgramStartDate
}
