import { autorun } from 'mobx'
import { beforeEach, describe, expect, it, vi } from 'vitest'
import { clearChannelCache } from '../../catalogue/caches/channelCache'
import { Linear } from '../../catalogue/entities/Linear'
import { Program } from '../../catalogue/entities/Program'
import { ProgramPlaceholder } from '../../catalogue/entities/ProgramPlaceholder'
import { stores } from '../../container'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { endOfDay, startOfDay } from '../../foundation/utils/time'
import { holdReply } from '../../testing/holdReply'
import { channelId, guideNode, numbersOf, setToday, setUpLiveTests, startLiveService } from '../../testing/liveService'
import { setFlags } from '../../testing/railService'
import { getNotFoundProgramType } from '../liveTv/notFoundProgram'
import { EpgStore } from './EpgStore'

setUpLiveTests()
beforeEach(() => {
  setToday('2026-06-10')
  EpgStore.epgScreenLength = 7
})

const day = (offset: number) => startOfDay(Date.now(), offset)

const openGuide = async (numbers = [7, 2, 5], epgProperty = {}) => {
  const service = await startLiveService(numbers)
  const guide = new EpgStore(guideNode(epgProperty))
  await guide.init()
  const channel = assertPresence(guide.tvChannels[0])
  guide.setVisibleTvChannel(channel)
  const slice = (offset: number) => guide.innerEpgData.get(channel.id)?.[day(offset)] ?? []
  const show = (offset: number) => guide.setVisibleProgram(assertPresence(slice(offset)[0]))
  const isLoaded = (offset: number) => slice(offset)[0] instanceof Program
  return { service, guide, channel, slice, show, isLoaded }
}

const nextError = () => vi.waitFor(() => assertPresence([...(stores.errorStore.apiError?.values() ?? [])][0]))

describe('the channel list', () => {
  it('is ten placeholder rows until it has loaded, and loads once per filter', async () => {
    const service = await startLiveService([7, 0, 2, 5])
    service.entitled = [7, 0, 2]
    await stores.linearRepository.init(600)
    const guide = new EpgStore(guideNode())
    const loading = guide.init()
    expect(guide.tvChannels.map(({ programs }) => programs.length > 0)).toEqual(Array(10).fill(true))
    expect(guide.isReadyTvChannel).toBe(false)
    await loading
    await guide.init()
    expect(numbersOf(guide.tvChannels)).toEqual([2, 7])
    expect(service.filters().filter(({ idEqual }) => idEqual)).toMatchObject([{ idEqual: 3 }])
  })

  it('is that of the latest filter', async () => {
    const service = await startLiveService([1, 2])
    service.collections = { 3: [1], 4: [2] }
    const guide = new EpgStore(guideNode())
    await Promise.all([guide.init(), guide.init({ currentFilter: { id: 4 } })])
    expect(numbersOf(guide.tvChannels)).toEqual([2])
  })

  it('fails without a usable channel, and loads again on retry', async () => {
    const service = await startLiveService([0, 1])
    service.collections = { 3: [0] }
    const guide = new EpgStore(guideNode())
    guide.init()
    expect(await nextError()).toMatchObject({ actionName: 'EpgStore.init', message: 'Channels was not configured!' })
    expect(guide.currentFilter).toBeUndefined()
    await guide.init({ currentFilter: { id: 4 } })
    expect(numbersOf(guide.tvChannels)).toEqual([1])
  })

  it('keeps the placeholders for an empty collection, without making the preload wait', async () => {
    const service = await startLiveService([1])
    service.collections = { 3: [] }
    const guide = new EpgStore(guideNode())
    await Promise.all([guide.preload(), guide.preloadPrograms()])
    expect(guide.tvChannels).toHaveLength(10)
    expect(service.loadedDays).toEqual([])
  })

  it('starts with the channel watched last, as the entity that receives programmes', async () => {
    const { guide } = await openGuide()
    await setFlags({ PIN_LAST_WATCHED_CHANNEL_TO_THE_TOP_OF_EPG: true })
    const listed = assertPresence(guide.tvChannels[1])
    await stores.lastWatchedLinearStore.init([{ id: 1 }])
    await stores.lastWatchedLinearStore.saveLastWatched({ linearAssetOrId: new Linear(listed.data) })
    expect(numbersOf(guide.tvChannels)).toEqual([5, 2, 7])
    expect(guide.tvChannels[0]).toBe(listed)
  })

  it('does not take a channel for the placeholder row with the same id', async () => {
    const service = await startLiveService([3], number => number)
    const guide = new EpgStore(guideNode())
    const loading = guide.init()
    await guide.setVisibleProgram(assertPresence(guide.tvChannels[3]?.programs[0]))
    await loading
    await guide.preloadPrograms()
    expect(service.loadedDays).toEqual(['3:0'])
    expect(guide.tvChannels[0]?.programs.some(item => item instanceof Program)).toBe(true)
  })
})

describe('the operator’s changes', () => {
  it('to the list of channels show once they are there', async () => {
    const { service, guide } = await openGuide([7, 2, 5])
    service.collections = { 3: [7, 2] }
    clearChannelCache()
    service.isFailing = true
    await guide.reloadTvChannels()
    expect(numbersOf(guide.tvChannels)).toEqual([2, 5, 7])
    service.isFailing = false
    await stores.missingLoads.retryAll()
    expect(numbersOf(guide.tvChannels)).toEqual([2, 7])
  })

  it('to a day show at a look some hours later, and until then what was there', async () => {
    const { service, guide, channel, show, slice } = await openGuide([1])
    await show(0)
    const { programs } = channel
    const look = async (hours: number) => {
      vi.setSystemTime(Date.now() + hours * 3_600_000)
      guide.lookAtPrograms(channel, Date.now(), Date.now() + 3_600_000)
      await vi.waitFor(() => expect(guide.programsLoadSubject[channel.id]).toEqual({}))
      return service.loadedDays.length
    }
    expect(await look(1)).toBe(1)
    // All is as before, and nothing is drawn again.
    expect([await look(3), channel.programs === programs]).toEqual([2, true])

    service.programTitle = 'Corrected'
    service.isFailing = true
    expect([await look(3.5), channel.programs === programs]).toEqual([3, true])
    service.isFailing = false
    await look(0.1)
    expect(slice(0).map(({ data }) => 'title' in data && data.title)).toEqual(slice(0).map(() => 'Corrected'))
  })
})

describe('a row', () => {
  it('has placeholders for every day of the guide', async () => {
    const { guide, channel } = await openGuide([1], { maxEpgDateBackward: 3, maxEpgDateForward: 5 })
    expect(Object.keys(guide.innerEpgData.get(channel.id) ?? {}).map(Number)).toEqual(
      [-3, -2, -1, 0, 1, 2, 3, 4].map(day),
    )
    expect(channel.programs[0]?.data.startDate).toBe(day(-3))
    expect(channel.programs.at(-1)?.data.endDate).toBe(endOfDay(day(4)))
  })

  it('takes over the placeholders of a placeholder row', async () => {
    await startLiveService([1])
    const guide = new EpgStore(guideNode())
    const loading = guide.init()
    const cell = guide.tvChannels[0]?.programs[0]
    await loading
    const [channel] = guide.tvChannels
    guide.setVisibleTvChannel(channel, 0)
    expect(channel?.programs[0]).toBe(cell)
    expect(cell?.linear).toBe(channel)
  })

  it.each([
    { length: 24, today: '2026-06-10', order: [-1, 0, 1] },
    { length: 23, today: '2026-03-29', order: [0, 1, -1] },
    { length: 25, today: '2026-10-25', order: [1, -1, 0] },
  ])('has no gap, overlap or double around a day of $length hours', async ({ length, today, order }) => {
    setToday(today)
    expect(day(1) - day(0)).toBe(length * 3_600_000)
    const { service, channel, show } = await openGuide([1])
    for (const offset of order) await show(offset)
    expect(service.loadedDays).toEqual(order.map(offset => `1:${offset}`))
    const around = channel.programs.filter(({ data }) => data.endDate > day(-2) && data.startDate < day(3))
    expect(around.slice(1).map(({ data }) => data.startDate)).toEqual(
      around.slice(0, -1).map(({ data }) => data.endDate),
    )
    const within = around.filter(({ data }) => data.endDate > day(-1) && data.startDate < day(2))
    expect(within.every(item => item instanceof Program)).toBe(true)
  })

  it('loads tomorrow for a placeholder that starts in the last minute of today', async () => {
    const { service, guide, channel, slice, show } = await openGuide([1])
    const last = new Program(getNotFoundProgramType(channel.id, day(0), endOfDay()))
    guide.updateInnerEpgData([last], day(0), channel)
    expect(slice(1)[0]?.data.startDate).toBe(endOfDay())
    await show(1)
    expect(service.loadedDays).toEqual(['1:1'])
  })

  it('notifies only its own observers', async () => {
    const { guide, channel, show } = await openGuide()
    const other = assertPresence(guide.tvChannels[1])
    guide.setVisibleTvChannel(other)
    const drawn: string[] = []
    const stops = [
      autorun(() => channel.programs && drawn.push('row')),
      autorun(() => other.programs && drawn.push('other')),
      autorun(() => guide.tvChannels && drawn.push('list')),
    ]
    drawn.length = 0
    await Promise.all([show(0), show(0)])
    for (const stop of stops) stop()
    expect(drawn).toEqual(['row'])
  })

  it('drops its programmes when it leaves the screen, if the flag says so', async () => {
    const { guide, channel, show } = await openGuide()
    await show(0)
    await setFlags({ REMOVE_INVISIBLE_TV_CHANNELS: true })
    guide.setInvisibleTvChannel(channel)
    expect(channel.programs).toEqual([])
    guide.setVisibleTvChannel(channel)
    expect(channel.programs.every(item => item instanceof ProgramPlaceholder)).toBe(true)
  })
})

describe('a day', () => {
  type Guide = Awaited<ReturnType<typeof openGuide>>

  it.each([
    { by: 'a day change', cancel: ({ guide }: Guide) => guide.onDayChange(day(1)) },
    { by: 'its row leaving', cancel: ({ guide, channel }: Guide) => guide.setInvisibleTvChannel(channel) },
  ])('that is cancelled by $by stores nothing and can be loaded again at once', async ({ cancel }) => {
    const opened = await openGuide()
    const first = opened.show(0)
    cancel(opened)
    await first
    expect(opened.isLoaded(0)).toBe(false)
    opened.show(0)
    cancel(opened)
    await opened.show(0)
    expect(opened.isLoaded(0)).toBe(true)
    expect([...(opened.guide.loadMap.get(opened.channel.id)?.keys() ?? [])]).toEqual([day(0)])
  })

  it('goes on loading when it is the chosen one', async () => {
    const { guide, show, isLoaded } = await openGuide()
    const loading = show(1)
    guide.onDayChange(day(1) + 5000)
    await loading
    expect(isLoaded(1)).toBe(true)
  })

  it('that fails is reported and loads on retry', async () => {
    const { service, show, isLoaded } = await openGuide()
    service.isFailing = true
    const loading = show(0)
    const error = await nextError()
    service.isFailing = false
    error.onRetry()
    await loading
    expect(isLoaded(0)).toBe(true)
  })

  it('that fails to preload is not reported and stays loadable', async () => {
    const { service, guide, isLoaded } = await openGuide()
    EpgStore.epgScreenLength = 2
    service.isFailing = true
    await guide.preloadPrograms()
    expect(stores.errorStore.apiError).toBeNull()
    service.isFailing = false
    await guide.preloadPrograms()
    expect(service.loadedDays).toEqual(['2:0', '5:0', '2:0', '5:0'])
    expect(isLoaded(0)).toBe(true)
  })

  it('writes nothing after the store is disposed', async () => {
    const { service, guide, channel } = await openGuide()
    const preloading = guide.preloadPrograms()
    const day = holdReply('linear_media_id')
    await day.isHeld
    guide.dispose()
    day.release()
    await preloading
    expect(service.loadedDays).toHaveLength(1)
    expect(stores.linearRepository.getLinearById(channelId(2))).toBe(channel)
    expect(channel.programs).toEqual([])
  })
})

it('is built anew at each resolution', () => {
  expect(stores.epgStore).not.toBe(stores.epgStore)
})

it('loads its days anew after a visit to another time zone', async () => {
  const { guide, show, isLoaded } = await openGuide()
  await show(0)
  for (const zone of ['America/New_York', 'Europe/Berlin']) {
    vi.stubEnv('TZ', zone)
    guide.followCalendar()
    expect(isLoaded(0)).toBe(false)
    await show(0)
    expect(isLoaded(0)).toBe(true)
  }
})

it('has today’s cells after its clock was set back by ten days', async () => {
  const { guide, channel } = await openGuide()
  vi.setSystemTime(startOfDay(Date.now(), -10))
  guide.followCalendar()
  expect(channel.programs[0]?.data.startDate).toBe(day(-guide.maxEpgDateBackward))
})

it.each([1, 30])('moves its days on after %i days, and keeps what is loaded and still in reach', async days => {
  const { guide, channel, show, isLoaded } = await openGuide()
  await show(0)
  vi.setSystemTime(startOfDay(Date.now(), days) + 60_000)
  guide.followCalendar()
  expect(channel.programs[0]?.data.startDate).toBe(day(-guide.maxEpgDateBackward))
  expect(channel.programs.at(-1)?.data.endDate).toBe(endOfDay(day(guide.maxEpgDateForward - 1)))
  expect(isLoaded(-1)).toBe(days === 1)
})
