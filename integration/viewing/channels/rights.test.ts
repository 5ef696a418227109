import { expect, it, vi } from 'vitest'
import { ADULT_ADD_ON, SPORT_ADD_ON, SUBSCRIPTIONS } from '../../../local-service/commerce/products'
import { buySubscription } from '../../../local-service/commerce/purchase'
import { lookAtViewerData, type ViewerDataName } from '../../account/session/viewerData'
import type { Linear } from '../../catalogue/entities/Linear'
import { stores } from '../../container'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { withDemoViewer } from '../../testing/demoViewer'
import { EpgStore } from '../guide/EpgStore'

const demo = withDemoViewer()

const findHousehold = () =>
  assertPresence([...demo.service.state.users.values()].find(({ username }) => username === 'alex')?.household)

const lookMinutesLater = (minutes: number, names?: ViewerDataName[]) => {
  vi.setSystemTime(Date.now() + minutes * 60_000)
  lookAtViewerData(names)
}

it('has the channels of a plan minutes after its purchase on the operator’s page, and until it ends', async () => {
  vi.useFakeTimers({ toFake: ['Date'] })
  const { guidePage: guide, zapper } = demo.root
  if (!(guide instanceof EpgStore) || !zapper) throw new Error('The demo has both')
  await Promise.all([guide.init(), zapper.init()])
  await vi.waitUntil(() => zapper.isReadyTvChannel)
  const hasArena = (channels: readonly Linear[]) => channels.some(({ channelNumber }) => channelNumber === 31)
  const hasPlan = () => stores.transactionStore.subscriptionIds.includes(SPORT_ADD_ON)
  const known = () => [hasPlan(), hasArena(guide.tvChannels), hasArena(zapper.tvChannels)]
  expect(known()).toEqual([false, false, false])

  const household = findHousehold()
  const sport = assertPresence(SUBSCRIPTIONS.find(({ id }) => id === SPORT_ADD_ON))
  buySubscription(sport, household, Date.now() / 1000, demo.service.state)
  lookMinutesLater(5)
  await vi.waitUntil(hasPlan)
  expect(known()).toEqual([true, true, true])

  household.entitlements = household.entitlements.filter(({ productId }) => productId !== SPORT_ADD_ON)
  lookMinutesLater(5)
  await vi.waitUntil(() => !hasPlan())
  expect(known()).toEqual([false, false, false])
})

it('gets the channels back that a fault of the service has taken, though nobody opens a page', async () => {
  vi.useFakeTimers({ toFake: ['Date', 'setTimeout', 'clearTimeout'] })
  const count = () => stores.linearRepository.entitledIds?.size ?? 0
  const all = count()
  const household = findHousehold()
  const { entitlements } = household
  household.entitlements = []
  lookMinutesLater(5)
  await vi.waitUntil(() => vi.advanceTimersByTime(1000) && count() < all / 2)
  household.entitlements = entitlements
  lookMinutesLater(5, ['viewer'])
  await vi.waitUntil(() => count() === all)
})

const buyAdultPlan = async () => {
  const plan = assertPresence(SUBSCRIPTIONS.find(({ id }) => id === ADULT_ADD_ON))
  buySubscription(plan, findHousehold(), Date.now() / 1000, demo.service.state)
  await stores.transactionStore.loadMainSubscriptions()
}

it('gets the adult channels with their plan, which the service keeps from the lists of all others', async () => {
  const { guidePage: guide, zapper } = demo.root
  if (!(guide instanceof EpgStore) || !zapper) throw new Error('The demo has both')
  await Promise.all([guide.init(), zapper.init()])
  await vi.waitUntil(() => zapper.isReadyTvChannel)
  expect(guide.innerTvChannels.some(({ isAdult }) => isAdult)).toBe(false)
  await buyAdultPlan()
  await vi.waitUntil(() => [guide, zapper].every(({ tvChannels }) => tvChannels.some(({ isAdult }) => isAdult)))
})

it('gets them, too, when their plan comes while the lists load, and has the guide’s first screen', async () => {
  const { guidePage: guide, zapper } = demo.root
  if (!(guide instanceof EpgStore) || !zapper) throw new Error('The demo has both')
  demo.service.addFault({ action: 'asset/list', delayMs: 500, times: 2 })
  void zapper.init()
  const preload = guide.preload().then(() => guide.preloadPrograms())
  await buyAdultPlan()
  await preload
  await vi.waitUntil(() => zapper.isReadyTvChannel)
  for (const { tvChannels } of [guide, zapper]) expect(tvChannels.some(({ isAdult }) => isAdult)).toBe(true)
})
