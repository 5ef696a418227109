import { type EpgItem, Program } from '@integration'
import type { Scheduled } from '@/programmes/programState'
import { durationToWidth } from './geometry'

export interface ProgramSearchResult {
  item: EpgItem
  index: number
  /** Layout units from the searched time to the item's start. */
  offset: number
  startTime: number
}

/** A binary search. For a time that no item covers, it finds a neighbour or nothing. */
export const searchForProgramByTime = (programs: readonly EpgItem[], time: number): ProgramSearchResult | undefined => {
  let low = 0
  let high = programs.length - 1
  while (low <= high) {
    const index = Math.floor((low + high) / 2)
    const item = programs[index]
    if (!item) break
    const { startDate, endDate } = item.data
    if ((startDate <= time && time <= endDate) || index === high)
      return { item, index, offset: Math.round(durationToWidth(startDate - time)), startTime: startDate }
    if (time < startDate) high = index - 1
    else low = index + 1
  }
  return undefined
}

/** Like the search, but always finds a neighbour: before the list's start, and in the minute between two unloaded days. */
export const findIndexAt = (programs: readonly EpgItem[], time: number): number =>
  searchForProgramByTime(programs, time)?.index ?? programs.findIndex(({ data }) => data.endDate >= time)

/** What is on air. Where two programmes meet, the one that begins. */
export const findProgramAt = (programs: readonly EpgItem[] = [], time: number): EpgItem | undefined =>
  programs[findIndexAt(programs, time + 1)]

export const getMiddleTime = ({ data }: EpgItem): number => (data.startDate + data.endDate) / 2

/** The loaded programme whose middle is nearest to that of `program`; of two, the earlier. */
export const calculateClosestProgram = (program: EpgItem, programs: readonly EpgItem[]): Program | undefined => {
  const middle = getMiddleTime(program)
  let closest: Program | undefined
  let shortest = Number.MAX_SAFE_INTEGER
  for (const item of programs) {
    if (!(item instanceof Program)) continue
    const distance = Math.abs(middle - getMiddleTime(item))
    if (distance >= shortest) continue
    closest = item
    shortest = distance
  }
  return closest
}

/** Start and end count as live. */
export const getProgramState = ({ data }: Scheduled, time: number): 'past' | 'future' | 'live' => {
  if (data.endDate < time) return 'past'
  return data.startDate > time ? 'future' : 'live'
}
