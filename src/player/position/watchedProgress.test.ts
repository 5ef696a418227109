import { Movie, Program } from '@integration'
import { afterEach, expect, it, vi } from 'vitest'
import { withDemoViewer } from '../../../integration/testing/demoViewer'
import { programRecord, vodRecord } from '../../../integration/testing/entityRecords'
import { getWatchedProgress, getWatchedRemainingTime } from './watchedProgress'

const MINUTE_MS = 60_000

withDemoViewer()
afterEach(() => vi.useRealTimers())

it('counts a live programme down to its end, whatever its bookmark says', () => {
  vi.setSystemTime(Date.now())
  const program = new Program(
    programRecord({ startDate: Date.now() - 15 * MINUTE_MS, endDate: Date.now() + 45 * MINUTE_MS }),
  )
  program.bookmark = { position: 3500, duration: 3600 }
  expect([getWatchedProgress(program), getWatchedRemainingTime(program)]).toEqual([25, 45])
})

it.each([
  { bookmark: undefined, progress: undefined, minutes: 0 },
  { bookmark: { position: 450, duration: 600 }, progress: 75, minutes: 3 },
  { bookmark: { position: 450, duration: 600, finishedWatching: true }, progress: 75, minutes: 0 },
  { bookmark: { position: 100, duration: 0 }, progress: 100, minutes: 0 },
  { bookmark: { position: 0, duration: 0 }, progress: undefined, minutes: 0 },
])('reads the bookmark $bookmark', ({ bookmark, progress, minutes }) => {
  const movie = new Movie(vodRecord())
  movie.bookmark = bookmark
  expect([getWatchedProgress(movie), getWatchedRemainingTime(movie)]).toEqual([progress, minutes])
})
