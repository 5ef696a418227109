import { getNow } from '@integration'
import { calculateLive } from './positions'
import type { ProgramTimes, SeekBarPositions } from './SeekBarProps'

/** A live bar stands for the whole programme, including what is still to come. */
export const getLivePositions = ({ startDate, endDate, currentProgramTime }: ProgramTimes): SeekBarPositions => {
  const now = getNow()
  const playerDuration = endDate - startDate
  const playerProgress = currentProgramTime && playerDuration > 0 ? currentProgramTime - startDate : 0
  return {
    playerDuration,
    playerProgress,
    playerProgressBuffer: playerProgress,
    liveProgress: endDate > now ? calculateLive(now, startDate, endDate) : 0,
  }
}
