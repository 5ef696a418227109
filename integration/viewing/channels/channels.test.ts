import { describe, expect, it, onTestFinished, vi } from 'vitest'
import { Linear } from '../../catalogue/entities/Linear'
import { stores } from '../../container'
import { getCacheValue, setCacheValue } from '../../foundation/cache/localCache'
import { installEmptyCache } from '../../testing/emptyCache'
import { linearRecord } from '../../testing/entityRecords'
import {
  channelId,
  LINEAR_TYPE,
  numbersOf,
  setToday,
  setUpLiveTests,
  startLiveService,
} from '../../testing/liveService'
import { range } from '../../testing/railService'
import { ChannelStatsStore } from './ChannelStatsStore'
import { getShownChannels } from './channelList'
import { sortByOrderBatches } from './sortByOrderBatches'

setUpLiveTests()

describe('the linear repository', () => {
  const entitled = () => numbersOf(stores.linearRepository.linears.filter(linear => linear.linearEntitlement))

  it('loads every page once, and afterwards only the entitlements', async () => {
    const service = await startLiveService(range(1, 501))
    expect(stores.linearRepository.getLinearById(channelId(501))?.linearEntitlement).toBe(true)
    service.requests.length = 0
    service.entitled = range(2, 500)
    await stores.linearRepository.init(LINEAR_TYPE)
    expect(service.filters().map(({ wSql }) => wSql)).toEqual([
      "(and asset_type='600' (or entitled_assets='entitledSubscriptions' entitled_assets='free') )",
    ])
    expect(entitled()).toEqual(range(2, 500))
  })

  it.each([
    { answer: [], again: [1, 2, 3] },
    { answer: [], again: [] },
    { answer: [1], again: [1, 2, 3] },
    { answer: [1], again: [1] },
  ])('has the channels $again of three once the answer $answer is followed by them', async ({ answer, again }) => {
    const service = await startLiveService([1, 2, 3])
    service.entitled = answer
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
    onTestFinished(() => void vi.useRealTimers())
    const loading = stores.linearRepository.init(LINEAR_TYPE)
    await vi.advanceTimersByTimeAsync(5000)
    expect(entitled()).toEqual([1, 2, 3])
    service.entitled = again
    await vi.advanceTimersByTimeAsync(5000)
    await loading
    expect(entitled()).toEqual(again)
  })

  it('takes the first answer while a start waits for its channels in another language', async () => {
    const service = await startLiveService([1, 2, 3])
    service.entitled = [1]
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
    onTestFinished(() => void vi.useRealTimers())
    stores.linearRepository.resetStore()
    void stores.linearRepository.init(LINEAR_TYPE)
    await vi.advanceTimersByTimeAsync(5000)
    expect(entitled()).toEqual([1])
  })

  it('wants to know minutes after a change whether it still holds, and ever more rarely from then on', async () => {
    setToday('2026-10-27')
    const service = await startLiveService([1, 2, 3])
    const askForADay = async () => {
      const askedAfter: number[] = []
      for (let minutes = 4; minutes <= 24 * 60; minutes += 4) {
        vi.setSystemTime(Date.now() + 4 * 60_000)
        if (!stores.linearRepository.areRightsDue) continue
        askedAfter.push(minutes)
        await stores.linearRepository.init(LINEAR_TYPE)
      }
      return askedAfter
    }
    const everMoreRarely = [4, 12, 28, 60, 124, 252, 508, 1020]
    expect(await askForADay()).toEqual(everMoreRarely)
    service.entitled = [1, 2]
    await stores.linearRepository.init(LINEAR_TYPE)
    expect(await askForADay()).toEqual(everMoreRarely)
  })

  it('drops the price of a channel whose right has changed, and of no other', async () => {
    const service = await startLiveService([1, 2])
    const price = { purchaseStatus: 'free', price: {} } as const
    for (const linear of stores.linearRepository.linears) linear.setPrice(price)
    service.entitled = [2]
    await stores.linearRepository.init(LINEAR_TYPE)
    expect(stores.linearRepository.linears.map(({ isPurchased }) => isPurchased)).toEqual([false, true])
    expect(stores.linearRepository.getLinearById(channelId(2))?.price).toEqual(price)
  })

  it('loads again after a reset and after a failure, with one request for overlapping calls', async () => {
    const service = await startLiveService([1, 2])
    const repository = stores.linearRepository
    repository.resetStore()
    service.isFailing = true
    await expect(repository.init(LINEAR_TYPE)).rejects.toMatchObject({ code: '4711' })
    service.isFailing = false
    service.requests.length = 0
    await Promise.all([repository.init(LINEAR_TYPE), repository.init(LINEAR_TYPE)])
    expect(service.filters().filter(({ wSql }) => wSql === "(and asset_type='600')")).toHaveLength(1)
    expect(entitled()).toEqual([1, 2])
  })

  it('takes in a channel that the operator has added, and leaves the others as they are', async () => {
    const lineUp = [1, 2]
    await startLiveService(lineUp)
    const [first] = stores.linearRepository.linears
    lineUp.push(3)
    await stores.linearRepository.init(LINEAR_TYPE)
    expect(entitled()).toEqual([1, 2, 3])
    expect(stores.linearRepository.linears[0]).toBe(first)
  })

  it('keeps the channels but no entitlement after sign-out, whatever reply is under way', async () => {
    await startLiveService([1, 2])
    const loading = stores.linearRepository.init(LINEAR_TYPE)
    stores.linearRepository.forgetHousehold()
    await loading
    expect([numbersOf(stores.linearRepository.linears), entitled()]).toEqual([[1, 2], []])
  })
})

it.each([
  { has: 'nothing', entitled: [], isAdultEntitled: false, shown: [3] },
  { has: 'a right to two channels', entitled: [1, 2], isAdultEntitled: false, shown: [1, 3] },
  { has: 'an adult plan, too', entitled: [1, 2], isAdultEntitled: true, shown: [1, 2, 3, 4] },
])('shows a household that has $has the channels $shown', ({ entitled, isAdultEntitled, shown }) => {
  const channels = [{}, { adult: true }, { representPackage: true }, { adult: true, representPackage: true }, {}].map(
    (fields, index) => new Linear(linearRecord({ id: index + 1, channelNumber: index + 1, ...fields })),
  )
  vi.spyOn(stores.transactionStore, 'isAdultEntitled', 'get').mockReturnValue(isAdultEntitled)
  stores.linearRepository.entitledIds = new Set(entitled)
  expect(numbersOf(getShownChannels(channels))).toEqual(shown)
})

it.each([
  { keys: undefined, order: [2, 5, 7, 9] },
  { keys: ['fav', 'lcn'], order: [9, 7, 2, 5] },
  { keys: ['top_x', 'lcn'], order: [5, 2, 7, 9] },
  { keys: ['constructor', 'lcn'], order: [2, 5, 7, 9] },
])('sorts by $keys', ({ keys, order }) => {
  const channels = [
    { channelNumber: 7, favoriteInstance: { createDate: 20 } },
    { channelNumber: 5, watchedCount: 3 },
    { channelNumber: 9, favoriteInstance: { createDate: 10 } },
    { channelNumber: 2 },
  ]
  expect(numbersOf(sortByOrderBatches(channels, keys))).toEqual(order)
})

describe('the channel statistics', () => {
  const load = async (viewerId: string) => {
    const statistics = new ChannelStatsStore()
    await statistics.loadChannelStats(viewerId)
    return statistics
  }
  const counts = (statistics: ChannelStatsStore) =>
    statistics.getMostWatched(4, 3)?.map(({ id, currentCount }) => [id, currentCount])

  it('count by weeks from Monday, and sum only the period', async () => {
    installEmptyCache()
    setToday('2026-10-27')
    const statistics = await load('a')
    for (const date of ['09-27', '09-27', '09-28', '10-19', '10-25', '10-26'])
      statistics.saveChannelStats(1, 'a', new Date(`2026-${date}T23:30`))
    for (const id of [2, 3, 3, 4]) statistics.saveChannelStats(id, 'a')
    expect(statistics.stats?.[0]?.weeks.map(({ count }) => count)).toEqual([2, 1, 2, 1])
    expect(counts(await load('a'))).toEqual([
      [1, 4],
      [3, 2],
      [2, 1],
    ])
    expect(statistics.getMostWatched()).toEqual([])
  })

  it('keep viewers apart, whoever was loaded last', async () => {
    installEmptyCache()
    const statistics = await load('a')
    statistics.saveChannelStats(1, 'a')
    statistics.saveChannelStats(2, 'b')
    const unloaded = new ChannelStatsStore()
    expect(counts(unloaded)).toBeUndefined()
    unloaded.saveChannelStats(2, 'b')
    await vi.waitFor(async () => expect(counts(await load('b'))).toEqual([[2, 2]]))
    expect(counts(await load('a'))).toEqual([[1, 1]])
  })

  it('drop the older format', async () => {
    installEmptyCache()
    setCacheValue('channelsStats', [{ id: 1, weeks: [] }])
    expect((await load('a')).stats).toEqual([])
    expect(await getCacheValue('channelsStats')).toBeNull()
  })
})
