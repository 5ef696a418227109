import { ONE_MINUTE_MILLISECONDS } from '@/localization/time'
import { clamp } from '@/utils/numbers'
import { epgStore } from './EpgStore'
import { EPG_CHANNEL_WIDTH, getEpgCenterX, getMaxVerticalOffset, widthToDuration } from './geometry'

// How far fingers can move the grid: until the last row, or the first or last hour, reaches the edge of the screen.

export const clampVerticalOffset = (offset: number): number =>
  clamp(offset, 0, getMaxVerticalOffset(epgStore.channels.length))

/** For the time at the centre of the screen, in minutes since 1970. */
export const clampMinutes = (minutes: number): number => {
  const [first, last] = [epgStore.daysList[0], epgStore.daysList.at(-1)]
  if (!first || !last) return minutes
  const earliest = first.startDate + widthToDuration(getEpgCenterX() - EPG_CHANNEL_WIDTH)
  const latest = last.endDate + 1 - widthToDuration(getEpgCenterX())
  return clamp(minutes, Math.ceil(earliest / ONE_MINUTE_MILLISECONDS), Math.floor(latest / ONE_MINUTE_MILLISECONDS))
}
