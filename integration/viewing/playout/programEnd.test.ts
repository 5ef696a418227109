import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { ageThresholdValueUpdate } from '../../account/pins/ParentalControlStore'
import { epgCache } from '../../catalogue/caches/epgCache'
import { stores } from '../../container'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { signIn, startTestApplication } from '../../testing/testApplication'
import { withLocalService } from '../../testing/withLocalService'
import { PlayoutStoreV2Type } from './PlayoutParams'

const NOON = new Date(2030, 5, 15, 12, 7).getTime()
const TICK_MS = 250

const service = await withLocalService()

const setAgeLimit = async () => {
  await ageThresholdValueUpdate('12')
  await stores.userStore.loadUserData()
}

const getProgram = () => assertPresence(stores.playoutStore.getCurrentProgram())

/** Until the service has got no call for a while: a channel that opens asks for more than it needs to play. */
const settle = () =>
  vi.waitFor(async () => {
    const { length } = service.requests
    await new Promise(resolve => setTimeout(resolve, 100))
    expect(service.requests).toHaveLength(length)
  })

/** The ticks of a player from five seconds before the programme's end. Gives how many calls the service has got. */
const passProgramEnd = async (endDate: number, seconds: number) => {
  const before = service.requests.length
  for (let now = endDate - 5000; now < endDate + seconds * 1000; now += TICK_MS) {
    vi.setSystemTime(now)
    const { startDate, endDate } = getProgram().data
    await stores.timeWatcher.setCurrentTime((now - startDate) / 1000, (endDate - startDate) / 1000)
  }
  return service.requests.length - before
}

const playChannel = async () => {
  const playableAsset = stores.linearRepository.linears.find(({ channelNumber }) => channelNumber === 1)
  await stores.appStore.playoutStoreV2.init({ type: PlayoutStoreV2Type.LIVE, playableAsset, autoplayNextProgram: true })
  await settle()
  return getProgram().data
}

beforeEach(async () => {
  vi.useFakeTimers({ toFake: ['Date'], now: NOON })
  for (const level of ['error', 'warn'] as const) vi.spyOn(console, level).mockReturnValue()
  // As operators have it who don't set the flag: nothing of the guide is cached.
  await startTestApplication(service.url, { flags: { epgCacheChannelPerDay: -1 } })
  await signIn()
})

afterEach(() => {
  stores.playoutStore.forgetHousehold()
  vi.useRealTimers()
  vi.restoreAllMocks()
})

it("asks for the next programme ahead, not in the second of a programme's end", async () => {
  // The moment is drawn by chance. This one is now.
  vi.spyOn(Math, 'random').mockReturnValue(0)
  const { endDate } = await playChannel()
  expect(Object.keys(epgCache)).toHaveLength(1)
  vi.spyOn(Math, 'random').mockReturnValue(0.5)
  expect(await passProgramEnd(endDate, 60)).toBe(0)
  expect(getProgram().data.startDate).toBe(endDate)
})

it.each([
  { household: 'without an age limit', prepare: () => {} },
  { household: 'with an age limit', prepare: setAgeLimit },
])('keeps its programme $household while the guide fails, and asks ever less often', async ({ prepare }) => {
  await prepare()
  const { id, endDate } = await playChannel()
  const restore = service.addFault({ status: 502 })
  expect(await passProgramEnd(endDate, 5)).toBeLessThan(5)
  expect(await passProgramEnd(endDate + 10_000, 45)).toBeLessThan(10)
  expect(getProgram().id).toBe(id)

  restore()
  // Longer than the longest pause by then.
  await passProgramEnd(endDate + 60_000, 120)
  expect(getProgram().data.startDate).toBe(endDate)
})

it('asks a household with an age limit for the PIN when the guide stays silent', async () => {
  await setAgeLimit()
  const { endDate } = await playChannel()
  service.addFault({ status: 502 })
  await passProgramEnd(endDate, 180)
  expect(getProgram().data).toMatchObject({ notFound: true, adult: true })
})

it('learns within two minutes what a channel shows that was opened while the guide failed', async () => {
  const restore = service.addFault({ action: 'asset/list', code: '1' })
  expect((await playChannel()).adult).toBe(false)
  restore()
  await passProgramEnd(NOON + 120_000, 5)
  expect(getProgram().data).toMatchObject({ title: expect.not.stringMatching('notFound') })
})
