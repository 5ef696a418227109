import { getNow } from '../../../service-client/core/serviceTime'
import type { Linear } from '../../catalogue/entities/Linear'
import { Program } from '../../catalogue/entities/Program'
import { ProgramPlaceholder } from '../../catalogue/entities/ProgramPlaceholder'
import { endOfDay, startOfDay } from '../../foundation/utils/time'
import { generateEmptyProgramForDay } from './generateEmptyProgramForDay'

export type EpgItem = Program | ProgramPlaceholder

/** One channel's guide by local midnight. A slice holds either programmes or placeholders, never both. */
export type DaySlices = Record<number, EpgItem[]>

/** Today counts among the days forward. Days of the range that `known` has are kept as they are. */
export const createPlaceholderSlices = (
  channel: Linear,
  daysBackward: number,
  daysForward: number,
  known: DaySlices = {},
) => {
  const now = getNow()
  const slices: DaySlices = {}
  for (let offset = -daysBackward; offset < daysForward; offset++) {
    const day = startOfDay(now, offset)
    // The last programme of the day before may run past midnight.
    const start = Math.max(day, slices[startOfDay(day, -1)]?.at(-1)?.data.endDate ?? day)
    slices[day] = known[day] ?? generateEmptyProgramForDay(start, endOfDay(day), channel)
  }
  return slices
}

/** The day that a placeholder stands for. Next to a loaded day, the first one can start just before midnight. */
export const findDayOf = (placeholder: ProgramPlaceholder, slices: DaySlices = {}) => {
  const nextDay = startOfDay(placeholder.data.startDate, 1)
  return slices[nextDay]?.[0] === placeholder ? nextDay : startOfDay(placeholder.data.startDate)
}

const isSame = (a: Program, b: Program) => a.data === b.data || JSON.stringify(a.data) === JSON.stringify(b.data)

/** A programme that the operator hasn't changed keeps its entity, with what was loaded for it since, such as its price. */
export const keepUnchanged = (programs: readonly Program[], known: readonly EpgItem[]): Program[] => {
  const knownById = new Map(known.map(item => [item.id, item]))
  return programs.map(program => {
    const earlier = knownById.get(program.id)
    return earlier instanceof Program && isSame(earlier, program) ? earlier : program
  })
}

/**
 * The slices with one day loaded. Neighbouring placeholders are cut to meet its programmes, and a programme that
 * crosses midnight stays only in this day.
 */
export const withLoadedDay = (slices: DaySlices, day: number, programs: Program[], channel: Linear): DaySlices => {
  const joined = { ...slices, [day]: programs }
  const first = programs[0]
  const last = programs.at(-1)
  if (!first || !last) return joined

  const previousDay = startOfDay(day, -1)
  const previous = slices[previousDay] ?? []
  if (previous[0] instanceof ProgramPlaceholder) {
    if (previous.at(-1)?.data.endDate !== first.data.startDate)
      joined[previousDay] = generateEmptyProgramForDay(previous[0].data.startDate, first.data.startDate, channel)
  } else if (previous.at(-1)?.id === first.id) joined[previousDay] = previous.slice(0, -1)

  const nextDay = startOfDay(day, 1)
  const next = slices[nextDay] ?? []
  const endOfNext = next.at(-1)
  if (endOfNext instanceof ProgramPlaceholder) {
    if (next[0]?.data.startDate !== last.data.endDate)
      joined[nextDay] = generateEmptyProgramForDay(last.data.endDate, endOfNext.data.endDate, channel)
  } else if (next[0]?.id === last.id) joined[nextDay] = next.slice(1)

  return joined
}

/** All slices as one list, earliest first. */
export const joinSlices = (slices: DaySlices = {}) => {
  const items: EpgItem[] = []
  for (const [, slice] of Object.entries(slices).sort(([a], [b]) => Number(a) - Number(b))) {
    // A programme that covers a whole day is also in the days before and after it.
    const isRepeated = !(slice[0] instanceof ProgramPlaceholder) && slice[0]?.id === items.at(-1)?.id
    items.push(...(isRepeated ? slice.slice(1) : slice))
  }
  return items
}
