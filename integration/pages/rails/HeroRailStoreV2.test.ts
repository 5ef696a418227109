import { runInAction } from 'mobx'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { wireObject } from '../../../local-service/server/wireObject'
import { RevudaRuleType, RevudaUserAssetRule } from '../../../service-client/types/rules'
import { stores } from '../../container'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { updateShownTime } from '../../foundation/utils/shownTime'
import { categoryNode } from '../../testing/categoryNode'
import { eventually, idsOf, range, setUpRailTests, startRailService, wireMetas } from '../../testing/railService'
import { HeroRailStoreV2 } from './HeroRailStoreV2'

setUpRailTests()

const HOUR_S = 3600
const channel = (id: number, ChannelNumber?: number) =>
  wireObject('RevudaLiveAsset', {
    id,
    type: 600,
    name: 'One',
    metas: wireMetas(ChannelNumber ? { ChannelNumber } : {}),
  })

/** 4 has no number, 5 is not purchased, 6 is not in the rail's collection. */
const CHANNELS = [channel(1, 30), channel(2, 10), channel(3, 20), channel(4), channel(5, 5), channel(6, 60)]

/** Every channel shows one programme an hour; its id ends in that hour. */
const programmesOnAir = (hoursAhead = 0) => {
  const hour = Math.floor(Date.now() / 1000 / HOUR_S) + hoursAhead
  const times = { startDate: hour * HOUR_S, endDate: (hour + 1) * HOUR_S }
  return CHANNELS.map(({ id }) =>
    wireObject('RevudaProgramAsset', {
      id: Number(id) * 100 + (hour % 24),
      linearAssetId: id,
      type: 0,
      name: 'News',
      ...times,
    }),
  )
}

let service: ReturnType<typeof startRailService>
let rail: HeroRailStoreV2
let isOffline = false

beforeEach(async () => {
  vi.useFakeTimers({
    now: Date.UTC(2030, 0, 15, 11, 58),
    toFake: ['Date', 'setTimeout', 'clearTimeout', 'setInterval', 'clearInterval'],
  })
  service = startRailService({
    'asset/list': ({ filter }) => {
      if (isOffline) throw new TypeError('Failed to fetch')
      if (filter.idEqual) return [...CHANNELS.slice(0, 5), channel(99, 1)]
      if (filter.wSql.includes('entitled_assets')) return CHANNELS.filter(({ id }) => id !== 5)
      if (filter.wSql.includes("asset_type='600'")) return CHANNELS
      const isWholeGuide = filter.wSql.includes('(or ( and start_date')
      return isWholeGuide ? range(0, 9).flatMap(programmesOnAir) : programmesOnAir()
    },
  })
  await stores.linearRepository.init(600)
  rail = new HeroRailStoreV2(categoryNode())
})
afterEach(() => {
  rail.dispose()
  HeroRailStoreV2.PERFORMANCE_LAST_WATCHED = true
})

const firstProgrammeIs = (id: number) => eventually(() => expect(rail.items[0]?.currentProgram?.id).toBe(id))

describe('its channels', () => {
  it('are the purchased ones with a number, once the last-watched store is ready', async () => {
    await rail.init()
    expect([rail.isReady, rail.items]).toEqual([false, []])
    await stores.lastWatchedLinearStore.init([rail])
    expect([rail.isReady, idsOf(rail)]).toEqual([true, [2, 3, 1]])
  })

  it('don’t wait for that store when its flag is off', async () => {
    HeroRailStoreV2.PERFORMANCE_LAST_WATCHED = false
    await rail.init()
    expect([rail.isReady, idsOf(rail)]).toEqual([true, [2, 3, 1]])
  })

  it.each([
    { last: 1, ids: [1, 2, 3] },
    { last: 6, ids: [6, 2, 3, 1] },
    { last: 5, ids: [2, 3, 1] },
    { last: 1, isGeoBlocked: true, ids: [2, 3, 1] },
  ])('are $ids after channel $last was watched', async ({ last, isGeoBlocked, ids }) => {
    await stores.lastWatchedLinearStore.init([rail])
    await rail.init()
    const linear = assertPresence(stores.linearRepository.getLinearById(last))
    runInAction(() => {
      if (isGeoBlocked) linear.rules = [new RevudaUserAssetRule({ ruleType: RevudaRuleType.geo })]
    })
    stores.lastWatchedLinearStore.saveLinear({ linear }, rail.id)
    expect(idsOf(rail)).toEqual(ids)
  })
})

describe('its programmes', () => {
  beforeEach(() => stores.lastWatchedLinearStore.init([]))

  it('follow the first channel five seconds after its programme ends, the others within half a minute', async () => {
    const startedAt = Date.now()
    const advanceTo = (seconds: number) => vi.advanceTimersByTimeAsync(startedAt + seconds * 1000 - Date.now())
    await rail.init()
    await firstProgrammeIs(211)
    const requests = service.requests.length
    await advanceTo(124)
    expect(service.requests).toHaveLength(requests)

    await advanceTo(125)
    await firstProgrammeIs(212)
    expect(rail.items[1]?.currentProgram?.id).toBe(311)
    await advanceTo(150)
    await eventually(() => expect(rail.items[1]?.currentProgram?.id).toBe(312))
  })

  it('are those of the present at once after a standby, also when the network comes back later', async () => {
    await rail.init()
    await firstProgrammeIs(211)
    vi.setSystemTime(Date.now() + 3 * HOUR_S * 1000)
    isOffline = true
    const requests = service.requests.length
    updateShownTime()
    await eventually(() => expect(service.requests.length).toBeGreaterThan(requests))
    isOffline = false
    await vi.advanceTimersByTimeAsync(10_000)
    await eventually(() => expect(rail.items.map(({ currentProgram }) => currentProgram?.id)).toEqual([214, 314, 114]))
  })

  it('cost next to nothing while nobody touches the box', async () => {
    await rail.init()
    await firstProgrammeIs(211)
    rail.followGuide()
    const requests = service.requests.length
    for (const id of [212, 213, 214, 215, 216]) {
      await vi.advanceTimersByTimeAsync(HOUR_S * 1000)
      updateShownTime()
      await firstProgrammeIs(id)
    }
    expect(service.requests).toHaveLength(requests)

    rail.onVisible()
    await eventually(() => expect(service.requests.length).toBeGreaterThan(requests))
  })

  it.each([
    { when: 'preloaded', skipFollow: true },
    { when: 'turned off by the node', metas: { present_current_programs: false } },
    { when: 'off screen', stop: () => rail.onInvisible() },
    { when: 'disposed', stop: () => rail.dispose() },
  ])('are not refreshed when the rail is $when', async ({ metas, skipFollow, stop }) => {
    rail = new HeroRailStoreV2(categoryNode(metas))
    await rail.init(skipFollow)
    await firstProgrammeIs(211)
    stop?.()
    const requests = service.requests.length
    await vi.advanceTimersByTimeAsync(HOUR_S * 1000)
    expect(service.requests).toHaveLength(requests)
    expect(stores.lastWatchedLinearStore.currentHeroRailId).toBe(skipFollow ? undefined : rail.id)
  })
})
