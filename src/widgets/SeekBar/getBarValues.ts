import { convertToDuration } from '@/localization/time'
import { calculateProgress } from './positions'
import type { SeekBarPositions } from './SeekBarProps'

/** What a bar shows: the scrub's target while there is one, else the playing position. */
export const getBarValues = (positions: SeekBarPositions, scrubPosition: number | undefined) => {
  const { playerDuration, playerProgress, playerProgressBuffer } = positions
  const position = scrubPosition ?? playerProgress
  const remaining = convertToDuration(playerDuration - position)
  return {
    position,
    progress: calculateProgress(playerDuration, position),
    progressBuffer: calculateProgress(playerDuration, scrubPosition ?? playerProgressBuffer),
    elapsed: convertToDuration(position),
    /** "−17:39", and "00:00" at the end. */
    remaining: remaining === convertToDuration(0) ? remaining : `−${remaining}`,
  }
}
