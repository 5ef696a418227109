import { ProgramPlaceholder } from '../../catalogue/entities/ProgramPlaceholder'

const SHORTEST_MS = 45 * 60_000
const VARIATION_MS = 30 * 60_000

/** Fills a span with placeholders of 45 to 75 minutes; the last one is cut at the end. */
export const generateEmptyProgramForDay = (start: number, end: number, { id: linearAssetId }: { id: number }) => {
  const placeholders: ProgramPlaceholder[] = []
  let startDate = start
  while (startDate < end) {
    const endDate = Math.min(end, startDate + SHORTEST_MS + Math.floor(VARIATION_MS * Math.random()))
    placeholders.push(new ProgramPlaceholder({ id: startDate, startDate, endDate, linearAssetId }))
    startDate = endDate
  }
  return placeholders
}
