import { beforeEach, expect, it, vi } from 'vitest'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { startOfDay } from '../../foundation/utils/time'
import { channelId, guideNode, numbersOf, setToday, setUpLiveTests, startLiveService } from '../../testing/liveService'
import { range, setFlags } from '../../testing/railService'
import { EpgMiniStore } from './EpgMiniStore'

setUpLiveTests()
beforeEach(() => void setToday('2026-10-24'))

const day = (offset: number) => startOfDay(Date.now(), offset)

const openGuide = async (number = 1) => {
  const service = await startLiveService(range(1, 5))
  const guide = new EpgMiniStore(guideNode())
  guide.init({ currentTvChannelId: channelId(number) })
  await vi.waitFor(() => expect(guide.isReadyPrograms).toBe(true))
  const look = (position: number) => guide.setProgramVisible(assertPresence(guide.programs.at(position)))
  return { service, guide, look }
}

it('grows by whole days at either end, without skipping the day that the last programme ends on', async () => {
  const { service, guide, look } = await openGuide()
  look(2)
  look(-2)
  expect(guide.loadingDays).toEqual([])
  look(-1)
  expect([guide.loadingEarlyPrograms, guide.loadingLatePrograms]).toEqual([false, true])
  look(1)
  await vi.waitFor(() => expect(guide.days).toHaveLength(3))
  expect(service.loadedDays).toEqual(['1:0', '1:1', '1:-1'])
  const times = guide.programs.map(({ data }) => data)
  expect(times.slice(1).map(({ startDate }) => startDate)).toEqual(times.slice(0, -1).map(({ endDate }) => endDate))
})

it('keeps the selection for the same channel and day, and drops the loads of an earlier one', async () => {
  const { guide } = await openGuide()
  const { programs } = guide
  guide.init({ currentTvChannelId: channelId(1) })
  expect(guide.programs).toBe(programs)
  guide.init({ currentTvChannelId: channelId(2), timestamp: day(-3) })
  guide.init({ currentTvChannelId: channelId(2), timestamp: day(2) })
  await vi.waitFor(() => expect(guide.isReadyPrograms).toBe(true))
  expect([guide.days, guide.loadingDays]).toEqual([[day(2)], []])
})

it('loads the channels and the programmes again for another filter', async () => {
  const { service, guide } = await openGuide()
  service.collections = { 4: [3, 1] }
  guide.init({ currentFilter: { id: 4 }, currentTvChannelId: channelId(1) })
  await vi.waitFor(() => expect(guide.isReadyPrograms).toBe(true))
  expect(numbersOf(guide.tvChannels)).toEqual([1, 3])
})

it('asks again for a day that failed, but not for one outside the guide', async () => {
  const { service, guide } = await openGuide()
  service.isFailing = true
  await guide.loadPrograms(day(1), channelId(1))
  service.isFailing = false
  await guide.loadPrograms(day(1), channelId(1))
  await guide.loadPrograms(day(7), channelId(1))
  expect([guide.days, guide.loadingDays]).toEqual([[day(0), day(1)], [day(7)]])
})

it.each([
  { number: 4, queued: ['4:1', '5:0', '5:1', '3:0', '3:1'] },
  { number: 1, queued: ['1:1', '2:0', '2:1'] },
  { number: 5, queued: ['5:1', '4:0', '4:1'] },
])('downloads the days and channels around channel $number', async ({ number, queued }) => {
  await setFlags({
    EPG_MINI_BACKGROUND_DOWNLOAD_CHANNELS_RANGE: 1,
    EPG_MINI_BACKGROUND_DOWNLOAD_DAYS_FUTURE: 1,
    EPG_MINI_BACKGROUND_DOWNLOAD_CONCURRENT: 1,
  })
  const { service } = await openGuide(number)
  await vi.waitFor(() => expect(service.loadedDays.slice(1)).toEqual(queued))
})
