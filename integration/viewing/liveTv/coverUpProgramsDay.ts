/*
 * Walks one channel's programmes in start order with a cursor that begins at midnight, so that
 * whatever lies between the cursor and the next programme, or the end of the day, is filled.
 */
import type { NormalizedProgram } from '../../catalogue/assets/assetToProgram'
import { endOfDay } from '../../foundation/utils/time'
import { getNotFoundProgramType } from './notFoundProgram'

const SMALLEST_GAP_MS = 60_000
const LONGEST_PIECE_MS = 3 * 3_600_000

const fillGap = (linearId: number, start: number, end: number) => {
  const pieces: NormalizedProgram[] = []
  // A negative span ends here too, as when the first programme began before midnight.
  if (end - start < SMALLEST_GAP_MS) return pieces
  // A gap of 7 hours gives pieces of 3, 3 and 1 hours.
  for (let from = start; from < end; from += LONGEST_PIECE_MS)
    pieces.push(getNotFoundProgramType(linearId, from, Math.min(end, from + LONGEST_PIECE_MS)))
  return pieces
}

/** One channel's day with overlaps clipped (in the records themselves) and gaps filled with not-found programmes. */
export const coverUpProgramsDay = (programs: readonly NormalizedProgram[], linearId: number, dayStart: number) => {
  let cursor = dayStart
  const covered = programs.flatMap((program, index) => {
    const next = programs[index + 1]
    // Clipping comes before the cursor moves, so the cursor takes the shortened end.
    if (next && program.endDate > next.startDate) program.endDate = next.startDate
    const gap = fillGap(linearId, cursor, program.startDate)
    cursor = program.endDate
    return [...gap, program]
  })
  return [...covered, ...fillGap(linearId, cursor, endOfDay(dayStart))]
}
