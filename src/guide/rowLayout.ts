import { type EpgItem, endOfDay } from '@integration'
import { ONE_MINUTE_MILLISECONDS } from '@/localization/time'
import { durationToWidth, EPG_GRID_GAP, getEpgCenterX } from './geometry'
import { findIndexAt, searchForProgramByTime } from './programSearch'

export interface RowItem {
  metas: EpgItem
  /** Before the grid's translation. */
  leftOffset: number
  viewWidth: number
  isFutureProgram: boolean
}

interface RowWindow {
  programs: readonly EpgItem[]
  anchorTime: number
  now: number
  /** The later edge. */
  visibleLeftTimeBorder: number
  /** The earlier edge. */
  visibleRightTimeBorder: number
}

/** Fillers and placeholders end at 23:59. Their cells reach midnight, or every such row would have a hole there. */
const getCellEnd = ({ data: { endDate } }: EpgItem, next: EpgItem | undefined): number => {
  const nextMinute = endDate + ONE_MINUTE_MILLISECONDS
  return next?.data.startDate === nextMinute && endDate === endOfDay(endDate) ? nextMinute : endDate
}

/** The cells from one edge of the screen to the other, at their full width. */
export const getProgramsWithCalculatedLayout = (window: RowWindow): RowItem[] => {
  const { programs, anchorTime, now } = window
  const { offset, startTime } = searchForProgramByTime(programs, anchorTime) ?? { offset: 0, startTime: anchorTime }
  const first = findIndexAt(programs, window.visibleRightTimeBorder)
  const last = findIndexAt(programs, window.visibleLeftTimeBorder)

  return programs.slice(first, last + 1).map((metas, place) => {
    const { startDate } = metas.data
    const endDate = getCellEnd(metas, programs[first + place + 1])
    const width = Math.floor(durationToWidth(endDate - startDate))
    return {
      metas,
      leftOffset: durationToWidth(startDate - startTime) + offset + getEpgCenterX(),
      viewWidth: width > EPG_GRID_GAP ? Math.round(width - EPG_GRID_GAP) : width,
      isFutureProgram: startDate > now,
    }
  })
}
