import { when } from 'mobx'
import { afterAll, beforeAll, expect, it, vi } from 'vitest'
import { type LocalService, startLocalService } from '../../local-service/startLocalService'
import { appStore, EpgStore, isEntity, Movie, PlayoutStoreV2Type, Program, startOfDay, stores } from '..'
import { assertPresence } from '../foundation/errors/assertPresence'
import { freshStores } from '../testing/freshStores'
import { signIn, startTestApplication } from '../testing/testApplication'

/** A Saturday. */
const NOON = new Date(2030, 5, 15, 12, 7).getTime()
const SPORTS = 30
const MULTIVIEW = 32
const RENTAL = 'The Long Dark of Ellen Marsh'

let service: LocalService

const root = () => assertPresence(appStore.rootStore)
const zapper = () => assertPresence(root().zapper)
const channel = (number: number) => assertPresence(zapper().findChannelByChannelNumber(number))
const playing = () => assertPresence(appStore.playoutStoreV2.getCurrentProgram()).data

/** A tick of the player on a live channel. */
const tickAt = async (now: number) => {
  vi.setSystemTime(now)
  const { startDate, endDate } = playing()
  await appStore.playoutStoreV2.setCurrentTime((now - startDate) / 1000, (endDate - startDate) / 1000)
  await stores.timeWatcher.nextProgramLoadPromise
}

const search = async (text: string) => {
  const store = assertPresence(root().search)
  await store.search(text, true)
  return assertPresence(store.railStore).items.filter(isEntity)
}

const openGuideDay = async (number: number, dayOffset: number) => {
  const guide = root().guidePage
  if (!(guide instanceof EpgStore)) throw new Error('The demo has no guide')
  await guide.init()
  const row = assertPresence(guide.tvChannels.find(({ channelNumber }) => channelNumber === number))
  guide.setVisibleTvChannel(row)
  await guide.loadPrograms(startOfDay(NOON, dayOffset), row, true)
  return guide.getPrograms(row).filter(item => item instanceof Program)
}

const browseHome = async () => {
  const home = assertPresence(root().homePage)
  await home.init()
  await appStore.preloadAfterLoad()
  await Promise.all(home.rails.map(rail => rail.init()))
  const long = assertPresence(home.rails.find(rail => rail.subtype === 'collection' && rail.items.length === 20))
  long.setVisibleIndex(19)
  await when(() => long.items.length > 20)
}

const watchAndZap = async () => {
  await zapper().init()
  await when(() => zapper().isReadyPrograms)
  await zapper().switchChannelByChannelNumber(1)
  const { endDate } = playing()
  await tickAt(endDate + 1000)
  expect(playing().startDate).toBe(endDate)

  expect(await zapper().switchChannel(-1)).toBe(zapper().tvChannels.at(-1))
  expect((await zapper().switchChannel(1))?.channelNumber).toBe(1)
}

const watchIntoMosaic = async () => {
  const today = await openGuideDay(SPORTS, 0)
  const event = assertPresence(
    today.find(({ data }) => data.mosaicInfo.isMosaicEvent === '1' && data.startDate > Date.now()),
  )
  vi.setSystemTime(event.data.startDate - 600_000)
  await appStore.playoutStoreV2.init({ type: PlayoutStoreV2Type.LIVE, playableAsset: channel(SPORTS) })
  for (const seconds of [-1, 1, 200]) await tickAt(event.data.startDate + seconds * 1000)
  expect(appStore.playoutStoreV2.isMosaicPlayback()).toBe(true)
  expect(appStore.playoutStoreV2.mosaicAsset).toMatchObject({ data: { channelNumber: MULTIVIEW } })
}

const openSeries = async () => {
  const [series] = await search('A Year in Small Things')
  const { detailsStore } = root()
  const seriesId = String(series?.data.metas.SeriesID)
  await detailsStore.init({ id: series?.id, type: 'Series', seriesId, isDetailsSeries: true })
  expect(detailsStore.seriesAdditionalRail?.seasonsCount).toBeGreaterThan(0)
  expect(detailsStore.seriesAdditionalRail?.items.length).toBeGreaterThan(0)
}

const rent = async (title: string) => {
  const { detailsStore } = root()
  await detailsStore.init({ id: (await search(title))[0]?.id, type: 'Movie' })
  const film = detailsStore.asset
  if (!(film instanceof Movie)) throw new Error(`${title} is no film`)
  const offer = assertPresence(film.rents[0])
  expect(await offer.rent()).toEqual({ state: 'ENTER_PIN' })
  await appStore.parentalPinStoreDepreciated.validatePurchasePin('4321')
  return (await offer.rent())?.state
}

const recordAndDelete = async () => {
  const { recordRepository } = appStore
  const tomorrow = (await openGuideDay(1, 1)).filter(({ data }) => data.startDate > startOfDay(NOON, 1))
  const isFree = ({ id, data }: Program) => data.enableCdvr && !recordRepository.getSingleRecord(id)
  const episode = assertPresence(tomorrow.find(program => isFree(program) && program.data.metas.SeriesID))
  const seriesId = String(episode.data.metas.SeriesID)

  await recordRepository.addRecord({ assetId: episode.id })
  expect(recordRepository.getSingleRecord(episode.id)).toBeDefined()
  await recordRepository.removeRecord({ assetId: episode.id }, 'SINGLE')
  expect(recordRepository.getSingleRecord(episode.id)).toBeUndefined()
  await recordRepository.addRecord({ assetId: episode.id, seriesId })
  expect(recordRepository.getSeriesRecord(seriesId)).toBeDefined()
  await recordRepository.removeRecord({ assetId: episode.id, seriesId }, 'SERIES')
  expect(recordRepository.getSeriesRecord(seriesId)).toBeUndefined()
}

beforeAll(async () => {
  vi.useFakeTimers({ now: NOON, toFake: ['Date', 'setTimeout', 'clearTimeout', 'setInterval', 'clearInterval'] })
  service = await startLocalService({ port: 0 })
  for (const level of ['log', 'warn', 'error'] as const) vi.spyOn(console, level).mockReturnValue()
})
afterAll(async () => {
  freshStores()
  vi.useRealTimers()
  await service.close()
})

it("lives through a viewer's evening, and leaves nothing of it to the next viewer", async () => {
  const { readStorage } = await startTestApplication(service.url)
  await signIn('alex')
  await browseHome()
  await watchAndZap()
  await watchIntoMosaic()
  expect((await openGuideDay(1, -1)).filter(({ data }) => data.endDate < startOfDay(NOON)).length).toBeGreaterThan(10)
  await openSeries()
  expect(await rent(RENTAL)).toBe('OK')
  await recordAndDelete()

  const englishName = root().homePage?.rails[1]?.name
  await appStore.localizationStore.setDisplayLanguage('de')
  expect(root().homePage?.rails[1]?.name).not.toBe(englishName)
  await browseHome()
  await watchAndZap()
  expect(appStore.apiError).toBeNull()

  await appStore.loginStore.logoutUser()
  expect(appStore).toMatchObject({
    isReady: true,
    loginStore: { isAnonymous: true },
    playoutStoreV2: { currentAsset: undefined },
    transactionStore: { subscriptions: [], lastDigits: '' },
    userStore: { userData: undefined },
    lastWatchedLinear: { lastLinear: undefined },
    parentalPinStoreDepreciated: { purchasePinEntered: false },
  })
  expect([appStore.recordRepository.records.size, appStore.favoriteRepository.favorites.size]).toEqual([0, 0])
  expect(
    Object.entries(readStorage()).filter(([key, value]) => /^(zs|appToken|purchase_|cache_)/.test(key) && value),
  ).toEqual([])

  // A timer that an earlier boot had left behind would ask the service again within a day.
  const fetch = vi.spyOn(globalThis, 'fetch')
  await vi.advanceTimersByTimeAsync(24 * 3_600_000)
  expect(fetch).not.toHaveBeenCalled()
})

it.each([
  ['pending', 'Pending'],
  ['redirect', 'Redirect'],
  ['declined', 'ERROR'],
])('tells %s what the bank answers: %s', async (account, state) => {
  await startTestApplication(service.url, { udid: account })
  await signIn(account)
  expect(await rent(RENTAL)).toBe(state)
})
