/*
 * Runs `LastWatchedLinearStore` against a local service and the real cache, to pin down which
 * channel each hero rail and `lastLinear` hold after a start, a save, a restart, a failure and a
 * reset. Every test signs in to a freshly started application. `start` builds a new store over the
 * same storage, so a second call within one test plays the part of a restart.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import { Linear } from '../../catalogue/entities/Linear'
import { stores } from '../../container'
import { getCacheValue, setCacheValue } from '../../foundation/cache/localCache'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { signIn, startTestApplication } from '../../testing/testApplication'
import { withLocalService } from '../../testing/withLocalService'
import { addCurrentProgramToLinear } from '../assembly/currentPrograms'
import { LastWatchedLinearStore } from './LastWatchedLinearStore'

/**
 * `toRails` puts this rail first, and `init` takes the first one as the main rail.
 */
const MAIN = 1
const SECOND = 2

const service = await withLocalService()
beforeEach(async () => {
  // The store logs a warning whenever it falls back to the default channels, which nearly every
  // test makes it do.
  vi.spyOn(console, 'warn').mockReturnValue()
  vi.spyOn(console, 'error').mockReturnValue()
  await startTestApplication(service.url, {
    flags: { PERFORMANCE_LAST_WATCHED: false, PERFORMANCE_PRELOAD_AFTER_LOAD: false },
  })
  await signIn()
})

const channel = (number: number) =>
  assertPresence(stores.linearRepository.linears.find(({ channelNumber }) => channelNumber === number))

const toRails = (main?: number, second?: number) => [
  { id: MAIN, defaultChannel: main ? channel(main).id : 0 },
  { id: SECOND, defaultChannel: second ? channel(second).id : 0 },
]

const start = async (main?: number, second?: number) => {
  const store = new LastWatchedLinearStore()
  await store.init(toRails(main, second))
  return store
}

const numbers = (store: LastWatchedLinearStore) => ({
  last: store.lastLinear?.channelNumber,
  main: store.getLastLinear(MAIN)?.linear.channelNumber,
  second: store.getLastLinear(SECOND)?.linear.channelNumber,
})

// In the second case the main rail has no channel, so `lastLinear` falls back to the last default,
// channel 5.
it.each([
  { main: 1, second: 5, last: 1 },
  { main: undefined, second: 5, last: 5 },
  { main: undefined, second: undefined, last: undefined },
])('starts with the default channels $main and $second', async expected => {
  expect(numbers(await start(expected.main, expected.second))).toEqual(expected)
})

// Channel 99 is an adult channel: the main rail refuses it, and another rail takes it only while
// that rail is the open one.
it.each([
  { number: 3, rail: undefined, main: 3, second: 5 },
  { number: 3, rail: SECOND, main: 3, second: 3 },
  { number: 99, rail: MAIN, main: 1, second: 5 },
  { number: 99, rail: SECOND, main: 1, second: 99 },
])('remembers channel $number from rail $rail over a restart', async ({ number, rail, main, second }) => {
  const store = await start(1, 5)
  if (rail) store.setCurrentHeroRail(rail)
  await store.saveLastWatched({ linearAssetOrId: channel(number).id })
  expect(numbers(store)).toEqual({ last: number, main, second })
  // Only the rails are stored. After the restart `lastLinear` comes from the main rail, so it is 1
  // even where 99 was watched last.
  expect(numbers(await start(1, 5))).toEqual({ last: main, main, second })
})

it('remembers the source channel of a mosaic event, with the chosen sub-stream', async () => {
  const store = await start(1)
  const angle = assertPresence(stores.linearRepository.linears.find(({ data }) => data.externalId === 'channel-32-1'))
  // A new entity has no current programme yet, so the first save finds no source programme and
  // leaves channel 1 in place.
  const hidden = new Linear(angle.data)
  await store.saveLastWatched({ linearAssetOrId: hidden })
  expect(numbers(store).last).toBe(1)
  // The mosaic event has to stay the current programme, because only it names the source programme
  // that leads to channel 30.
  await addCurrentProgramToLinear([hidden], new Date().setHours(20, 30), false, true)
  await store.saveLastWatched({ linearAssetOrId: hidden, subLinearExternalId: 'channel-32-1' })
  expect(JSON.parse((await getCacheValue<string>('lastWatchedLinears', '')) ?? '')).toEqual([
    [MAIN, { linearId: channel(30).id, subLinearExternalId: 'channel-32-1' }],
  ])
})

it('keeps the latest of overlapping saves', async () => {
  const store = await start(1)
  // Both saves begin before either one is answered; the second makes the first give up.
  await Promise.all([
    store.saveLastWatched({ linearAssetOrId: channel(2).id }),
    store.saveLastWatched({ linearAssetOrId: channel(3) }),
  ])
  expect(numbers(store)).toMatchObject({ last: 3, main: 3 })
})

it('is ready whatever is stored, and says so when a save fails', async () => {
  setCacheValue('lastWatchedLinears', '{')
  const store = await start(1)
  expect(store.isReady).toBe(true)
  // Saving by id forces a request that can fail. A regular channel passed as an entity would be
  // saved without one.
  service.addFault({ action: 'asset/list', code: '500' })
  await expect(store.saveLastWatched({ linearAssetOrId: channel(2).id })).rejects.toThrow(
    'no last viewed channel saved',
  )
})

it('keeps nothing of a load that a reset overtakes', async () => {
  const store = new LastWatchedLinearStore()
  const loading = store.init(toRails(1, 5))
  // The load is now under way but not finished, so the reset has something to overtake.
  await Promise.resolve()
  await Promise.all([store.resetStore(), loading])
  expect([store.isReady, store.lastLinear, store.lastWatchedLinearIdsMap.size]).toEqual([false, undefined, 0])
  expect(await getCacheValue('lastWatchedLinears')).toBeNull()
})
