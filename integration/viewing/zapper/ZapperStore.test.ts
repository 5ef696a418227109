import { beforeEach, describe, expect, it, vi } from 'vitest'
import { stores } from '../../container'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { ErrorPriority } from '../../foundation/errors/ErrorStore'
import { startOfDay } from '../../foundation/utils/time'
import { channelId, guideNode, setToday, setUpLiveTests, startLiveService } from '../../testing/liveService'
import { setFlags } from '../../testing/railService'
import { type ZapperOptions, ZapperStore } from './ZapperStore'

setUpLiveTests()
beforeEach(async () => {
  setToday('2026-03-28')
  await setFlags({ persistCachingTtl: 60_000 })
})

const day = (offset: number) => startOfDay(Date.now(), offset)

const openZapper = async (numbers = [1, 2, 5, 7]) => {
  const service = await startLiveService(numbers)
  const zapper = new ZapperStore(guideNode())
  const select = async (options?: ZapperOptions) => {
    await zapper.init(options)
    await vi.waitFor(() => expect(zapper.isReadyPrograms && zapper.isReadyTvChannel).toBe(true))
  }
  await select()
  const look = (position: number) => zapper.setVisibleProgram(assertPresence(zapper.programs.at(position)))
  const shownChannels = () => [...new Set(zapper.programs.map(({ linear }) => linear?.channelNumber))]
  return { service, zapper, select, look, shownChannels }
}

it.each([
  { numbers: [1, 2, 5, 7], from: 2, step: 1, to: 5 },
  { numbers: [1, 2, 5, 7], from: 5, step: -1, to: 2 },
  { numbers: [1, 2, 5, 7], from: 1, step: -1, to: 7 },
  { numbers: [1, 2, 5, 7], from: 7, step: 1, to: 1 },
  { numbers: [1, 2, 5, 7], from: 0, step: -1, to: 1 },
  { numbers: [101, 102], from: 101, step: -1, to: 102 },
  { numbers: [101, 102], from: 50, step: -1, to: 101 },
])('steps by $step from $from to $to in $numbers', async ({ numbers, from, step, to }) => {
  const { zapper } = await openZapper(numbers)
  expect(zapper.getNextPrevChannel(from, step)?.channelNumber).toBe(to)
})

describe('the selection', () => {
  it('is the first channel by default, also when its programmes are shown already', async () => {
    const { select, shownChannels } = await openZapper()
    await select()
    expect(shownChannels()).toEqual([1])
  })

  it('stays for the same channel and day', async () => {
    const { zapper, select } = await openZapper()
    const { programs } = zapper
    await select({ currentProgram: programs[3] })
    expect(zapper.programs).toBe(programs)
  })

  it('is that of the latest call', async () => {
    const { zapper, select, shownChannels, look } = await openZapper()
    zapper.init({ currentTvChannelId: channelId(2) })
    look(0)
    await select({ currentTvChannelId: channelId(5), timestamp: day(1) })
    expect([shownChannels(), zapper.days, zapper.loadingDays]).toEqual([[5], [day(1)], []])
  })

  it('reloads the channels once they have expired', async () => {
    const { service, zapper, select } = await openZapper()
    service.collections = { 3: [2] }
    await select()
    expect(zapper.tvChannels).toHaveLength(4)
    vi.setSystemTime(Date.now() + 60_001)
    await select({ currentTvChannelId: channelId(2) })
    expect(zapper.tvChannels).toHaveLength(1)
  })

  it('loads only the channels when told so', async () => {
    const service = await startLiveService([1])
    const zapper = new ZapperStore(guideNode())
    await zapper.init({ shouldLoadPrograms: false })
    await vi.waitFor(() => expect(zapper.isReadyTvChannel).toBe(true))
    expect([zapper.loadingDays, service.loadedDays]).toEqual([[], []])
  })

  it('reports a list without a usable channel', async () => {
    await startLiveService([0])
    await new ZapperStore(guideNode()).init()
    await vi.waitFor(() =>
      expect([...(stores.errorStore.apiError?.values() ?? [])]).toMatchObject([
        { message: 'Channels was not configured!', type: ErrorPriority.high },
      ]),
    )
  })
})

describe('the programmes', () => {
  it.each([
    { position: 3, offsets: [-1] },
    { position: 4, offsets: [] },
    { position: -4, offsets: [] },
    { position: -3, offsets: [1] },
    { position: -1, offsets: [1] },
  ])('load days $offsets from position $position', async ({ position, offsets }) => {
    const { zapper, look } = await openZapper()
    look(position)
    expect(zapper.loadingDays).toEqual(offsets.map(day))
  })

  it('join without a gap or a double over a day of 23 hours, after a failed attempt too', async () => {
    const { service, zapper, look } = await openZapper()
    service.isFailing = true
    await zapper.loadPrograms(day(1), channelId(1))
    service.isFailing = false
    for (const count of [2, 3]) {
      look(-1)
      await vi.waitFor(() => expect(zapper.days).toHaveLength(count))
    }
    expect(zapper.days).toEqual([0, 1, 2].map(day))
    const times = zapper.programs.map(({ data }) => data)
    expect(times.slice(1).map(({ startDate }) => startDate)).toEqual(times.slice(0, -1).map(({ endDate }) => endDate))
  })

  it('of neighbouring channels are downloaded for the chosen day and today', async () => {
    const { service, select } = await openZapper()
    await setFlags({ ZAPPER_BACKGROUND_DOWNLOAD_CHANNELS_RANGE: 1, ZAPPER_BACKGROUND_DOWNLOAD_CONCURRENT: 1 })
    await select({ currentTvChannelId: channelId(5), timestamp: day(-1) })
    await vi.waitFor(() => expect(service.loadedDays).toEqual(['1:0', '5:-1', '7:-1', '7:0', '2:-1', '2:0']))
  })
})
