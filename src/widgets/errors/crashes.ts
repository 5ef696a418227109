import { localStorage } from '@/platform/localStorage'

const CRASHES = 'crashes'
/** What crashes that soon after a start has most likely the same cause as the crash before. */
const SOON_MS = 60_000

/** Monotonic: a box sets its clock after it has started. */
let startedAt = performance.now()

export const beginNewRun = (): void => {
  startedAt = performance.now()
}

/** How many crashes have followed each other so far, also over restarts of the program. */
export const countCrash = (): number => {
  const isRepeated = performance.now() - startedAt < SOON_MS
  const count = isRepeated ? (Number(localStorage.getItem(CRASHES)) || 0) + 1 : 1
  localStorage.setItem(CRASHES, String(count))
  return count
}
