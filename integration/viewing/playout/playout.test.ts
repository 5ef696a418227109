import { runInAction } from 'mobx'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { Subscription } from '../../account/commerce/Subscription'
import { ageThresholdValueUpdate } from '../../account/pins/ParentalControlStore'
import { getAssetsByFilter } from '../../catalogue/assets/getAssetsByFilter'
import { setEpgLimitCache } from '../../catalogue/caches/epgCache'
import { Episode } from '../../catalogue/entities/Episode'
import { Linear } from '../../catalogue/entities/Linear'
import { Movie } from '../../catalogue/entities/Movie'
import { stores } from '../../container'
import { firstValue } from '../../foundation/client/firstValue'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { endOfDay, startOfDay } from '../../foundation/utils/time'
import { holdReply } from '../../testing/holdReply'
import { signIn, startTestApplication } from '../../testing/testApplication'
import { withLocalService } from '../../testing/withLocalService'
import { addMosaicProgramsToPrograms } from '../assembly/mosaicEvents'
import { findKnownProgram, getEpgDataV2 } from '../liveTv/getEpgDataV2'
import { type PlayoutParams, PlayoutStoreV2Type } from './PlayoutParams'
import { addDataToPlayoutLinear, getFutureProgram, ZAP_PATIENCE_MS } from './playoutData'

const { LIVE, CATCHUP, START_OVER, VOD, NPVR, WELCOME_POPUP } = PlayoutStoreV2Type
/** A Saturday. */
const NOON = new Date(2030, 5, 15, 12, 7).getTime()
const SPORTS = 30
const MULTIVIEW = 32

const service = await withLocalService()

const channel = (number: number) =>
  assertPresence(stores.linearRepository.linears.find(({ channelNumber }) => channelNumber === number))
const playing = () => assertPresence(stores.playoutStore.getCurrentProgram()).data
const streams = () => [stores.playoutStore.currentAsset?.id, stores.playoutStore.subAsset?.id]
const errors = () => [...(stores.errorStore.innerApiError?.values() ?? [])]
const play = (params: PlayoutParams) => stores.appStore.playoutStoreV2.init(params)
const zapTo = (number: number, params?: Partial<PlayoutParams>) =>
  play({ type: LIVE, playableAsset: channel(number), mosaic: { loadFirstSubStream: true }, ...params })

const findId = async (wSql: string) => assertPresence((await firstValue(getAssetsByFilter({ wSql })))?.objects[0]?.id)

const dayOf = async (number: number, dayOffset = 0) => {
  const day = { startTime: startOfDay(NOON, dayOffset), endTime: endOfDay(NOON, dayOffset) }
  return (await firstValue(getEpgDataV2({ ...day, linearIdList: [channel(number).id] }))) ?? []
}

const findEvent = async () =>
  assertPresence((await dayOf(SPORTS)).find(({ mosaicInfo }) => mosaicInfo.isMosaicEvent === '1'))

/** A tick of the player on a live channel. */
const tickAt = async (now: number) => {
  vi.setSystemTime(now)
  const { startDate, endDate } = playing()
  await stores.timeWatcher.setCurrentTime((now - startDate) / 1000, (endDate - startDate) / 1000)
  await stores.timeWatcher.nextProgramLoadPromise
}

beforeEach(async () => {
  vi.useFakeTimers({ toFake: ['Date'], now: NOON })
  vi.spyOn(console, 'error').mockReturnValue()
  vi.spyOn(console, 'warn').mockReturnValue()
  await startTestApplication(service.url)
  await signIn()
  // Each random delay of a mosaic switch is 90 s.
  vi.spyOn(Math, 'random').mockReturnValue(0.5)
})

afterEach(() => {
  stores.playoutStore.forgetHousehold()
  vi.useRealTimers()
  vi.unstubAllGlobals()
  vi.restoreAllMocks()
})

describe('opening an asset', () => {
  it('plays a copy of a channel with its programme, and remembers the channel', async () => {
    await zapTo(2, { saveLastWatched: true })
    const { currentAsset } = stores.playoutStore
    expect(currentAsset).not.toBe(channel(2))
    expect(currentAsset).toMatchObject({ id: channel(2).id, rules: [], isPurchased: true })
    expect(stores.playoutStore.getCurrentProgram()?.programState).toBe('LIVE')
    expect(stores.lastWatchedLinearStore.lastLinear?.id).toBe(channel(2).id)
  })

  it('keeps the rules and the price of a channel that is opened again by its id', async () => {
    await zapTo(31)
    await play({ type: LIVE, id: String(channel(31).id) })
    expect(stores.playoutStore.currentAsset).toMatchObject({
      rules: [],
      price: { purchaseStatus: 'for_purchase_subscription_only' },
    })
  })

  it('offers a subscription for a programme of a channel outside the plan', async () => {
    const [, program] = await dayOf(31)
    await play({ type: CATCHUP, externalId: program?.externalId })
    const asset = assertPresence(stores.playoutStore.currentAsset)
    expect([asset.id, asset.isPurchased]).toEqual([program?.id, false])
    expect(asset.selectedSubscription?.packageId).toBeGreaterThan(0)
    const addons = await Subscription.findAddonsByLinearId(channel(31).id)
    expect(addons?.length).toBeGreaterThan(0)
    for (const addon of addons ?? []) {
      expect(asset.subscriptionIds).toContain(addon.data.id)
      expect(addon).toMatchObject({ type: 'ADDON', isPurchased: false, isAdult: false })
      expect(addon.formattedPrice).toMatch(/^[\d.]+\S+ \/ \S/)
    }
  })

  it('waits at a gap in the guide no longer than a zap may, and still learns what the service knows', async () => {
    await ageThresholdValueUpdate('12')
    await stores.userStore.loadUserData()
    const result = { objectType: 'RevudaAssetListResponse', objects: [], totalCount: 0 }
    service.addFault({ action: 'asset/list', status: 200, body: { result }, times: 1 })
    const day = { startTime: startOfDay(), endTime: endOfDay(), loadMosaicPrograms: true }
    await firstValue(getEpgDataV2({ ...day, linearIdList: [channel(2).id] }))
    const reply = holdReply('asset_type')
    const linear = await addDataToPlayoutLinear(channel(2).copy(), Date.now(), false, true)
    expect(linear.currentProgram?.data.notFound).toBe(true)
    reply.release()
    await vi.waitUntil(() => linear.currentProgram && !linear.currentProgram.data.notFound)
  })

  it('locks no gap in the guide during an outage for a household that has lifted its age limit', async () => {
    await ageThresholdValueUpdate(stores.parentalPinStore.noThresholdAge)
    await stores.userStore.loadUserData()
    const result = { objectType: 'RevudaAssetListResponse', objects: [], totalCount: 0 }
    service.addFault({ action: 'asset/list', status: 200, body: { result }, times: 1 })
    const day = { startTime: startOfDay(), endTime: endOfDay(), loadMosaicPrograms: true }
    await firstValue(getEpgDataV2({ ...day, linearIdList: [channel(2).id] }))
    service.addFault({ action: 'asset/list', status: 502 })
    const { currentProgram } = await addDataToPlayoutLinear(channel(2).copy(), Date.now(), false, true)
    expect(currentProgram?.data.notFound).toBe(true)
    expect(currentProgram?.isAdult).toBe(false)
  })

  it('waits for the service where the guide has known no clear rating, as the PIN may not be needed', async () => {
    await ageThresholdValueUpdate('12')
    await stores.userStore.loadUserData()
    const day = { startTime: startOfDay(), endTime: endOfDay(), loadMosaicPrograms: true }
    const programs = (await firstValue(getEpgDataV2({ ...day, linearIdList: [channel(2).id] }))) ?? []
    for (const { tags } of programs) tags.ParentalRating = ['to be rated']
    vi.setSystemTime(NOON + 4 * 3_600_000)
    service.addFault({ action: 'asset/list', delayMs: 5 * ZAP_PATIENCE_MS })
    const { currentProgram } = await addDataToPlayoutLinear(channel(2).copy())
    expect(currentProgram?.data.tags.ParentalRating).not.toEqual(['to be rated'])
  })

  it('renews the day of the guide in which the operator has corrected what is on air', async () => {
    const day = { startTime: startOfDay(), endTime: endOfDay(), loadMosaicPrograms: true }
    const programs = (await firstValue(getEpgDataV2({ ...day, linearIdList: [channel(2).id] }))) ?? []
    for (const program of programs) program.title = 'Old'
    const now = NOON + 4 * 3_600_000
    vi.setSystemTime(now)
    await addDataToPlayoutLinear(channel(2).copy())
    const isOld = (moment: number) => findKnownProgram(channel(2).id, moment, true)?.title === 'Old'
    await vi.waitUntil(() => !isOld(now) && !isOld(now + 2 * 3_600_000))
  })

  it('plays a channel before the offers have been refreshed', async () => {
    const offers = holdReply('planToUserTypes')
    stores.transactionStore.lastInitSubscriptionTime = 1
    await zapTo(2)
    expect(stores.playoutStore.currentAsset?.id).toBe(channel(2).id)
    await offers.isHeld
    offers.release()
  })

  it('completes a film, but not as the tutorial', async () => {
    const id = await findId("(and name='The Man Who Drew Bridges')")
    await play({ type: VOD, id })
    expect(stores.playoutStore.currentAsset).toBeInstanceOf(Movie)
    expect(stores.playoutStore.currentAsset?.isGeoBlocked).toBe(true)
    await play({ type: WELCOME_POPUP, id })
    expect(stores.playoutStore.currentAsset).toMatchObject({ rules: undefined, price: undefined })
  })

  it('plays a recording, and in the inline player its channel afterwards', async () => {
    await stores.recordRepository.getAllRecordList()
    const recording = [...stores.recordRepository.records.values()].find(({ data }) => data.status === 'RECORDED')
    await play({ type: NPVR, id: recording?.data.assetId, isMaxiPlayer: true })
    const program = assertPresence(stores.playoutStore.getCurrentProgram())
    expect([program.isProgramRecord, program.record?.data.id]).toEqual([true, recording?.data.id])
    await stores.timeWatcher.onStreamEnd()
    expect([stores.playoutStore.type, stores.playoutStore.currentAsset?.id]).toEqual([LIVE, program.linearId])
  })

  it('keeps the previous asset when nothing is found or the service fails, until the retry', async () => {
    await zapTo(1)
    await play({ type: LIVE, externalId: 'unknown' })
    const restore = service.addFault({ action: 'userassetrule/list', code: '4711' })
    const zapping = zapTo(2)
    await vi.waitUntil(() => errors().length > 0)
    expect(errors()).toMatchObject([{ actionName: 'PlayoutStoreV2.init', type: 'high' }])
    expect(streams()).toEqual([channel(1).id, undefined])
    restore()
    errors()[0]?.onRetry()
    await zapping
    expect(streams()).toEqual([channel(2).id, undefined])
  })

  it.each(['asset/get', 'userassetrule/list', 'productprice/list'])(
    'opens a channel without %s, whether it fails or never answers',
    async action => {
      await zapTo(1)
      for (const [number, fault] of [{ status: 502 }, { code: '1' }, { delayMs: 3_600_000 }].entries()) {
        const restore = service.addFault({ action, ...fault })
        await play({ type: LIVE, id: channel(number + 2).id })
        expect(streams()).toEqual([channel(number + 2).id, undefined])
        restore()
      }
      expect(errors()).toEqual([])
    },
  )

  it('drops an older request that answers last, even a mosaic', async () => {
    vi.setSystemTime((await findEvent()).startDate + 600_000)
    const { isHeld, release } = holdReply(`"assetIdEqual":${channel(MULTIVIEW).id}`)
    const older = zapTo(MULTIVIEW, { saveLastWatched: true })
    await isHeld
    await zapTo(2, { saveLastWatched: true })
    release()
    await older
    expect(streams()).toEqual([channel(2).id, undefined])
    expect(stores.lastWatchedLinearStore.lastLinear?.id).toBe(channel(2).id)
  })

  it.each([
    { mode: 'IPTV', hasEndpoint: true, expected: true },
    { mode: 'OTT', hasEndpoint: true, expected: false },
    { mode: 'IPTV', hasEndpoint: false, expected: false },
  ])('uses multicast on $mode with an endpoint $hasEndpoint: $expected', async ({ mode, hasEndpoint, expected }) => {
    await zapTo(1)
    const dms = assertPresence(stores.dmsStore.dms)
    dms.filesFormat.LIVE = ['Live_DASH', 'multicast']
    if (!hasEndpoint) dms.multicastParams.multicastEndpoint = undefined
    service.addFault({ action: 'GET /network-mode', status: 200, body: { networkMode: mode } })
    expect(await stores.playoutStore.isMulticastPlayback()).toBe(expected)
  })

  it('allows fast-forward on a channel that blocks it only with the entitlement', async () => {
    await zapTo(1)
    const asset = stores.playoutStore.currentAsset
    if (!(asset instanceof Linear)) throw new Error('No channel plays')
    expect([stores.playoutStore.FFEnabled, stores.transactionStore.isUserEntitledToFF]).toEqual([true, false])
    runInAction(() => {
      asset.data = { ...asset.data, blockFastForward: true }
    })
    expect(stores.playoutStore.FFEnabled).toBe(false)
  })
})

describe('a programme boundary', () => {
  it('moves a channel on once, however many ticks arrive', async () => {
    await zapTo(1)
    const first = playing()
    await tickAt(first.endDate - 1000)
    expect(playing().id).toBe(first.id)
    const advance = vi.spyOn(stores.playoutStore, 'advance')
    await Promise.all([tickAt(first.endDate), tickAt(first.endDate + 100)])
    await tickAt(first.endDate + 1000)
    expect(playing().startDate).toBe(first.endDate)
    expect(advance).toHaveBeenCalledOnce()
  })

  it('goes straight to the present after the device has slept for a day', async () => {
    await zapTo(1)
    const tomorrow = NOON + 86_400_000
    await tickAt(tomorrow)
    // The player's next position still counts from yesterday's programme.
    await stores.timeWatcher.setCurrentTime(86_400, 1800)
    expect([playing().startDate <= tomorrow, playing().endDate > tomorrow]).toEqual([true, true])
  })

  it('returns to the present when the clock was ahead and has been set right', async () => {
    vi.setSystemTime(NOON + 2 * 3_600_000)
    await zapTo(1)
    await tickAt(NOON)
    expect([playing().startDate <= NOON, playing().endDate > NOON]).toEqual([true, true])
  })

  it('keeps the programme without an error page while the guide fails, and moves on afterwards', async () => {
    await zapTo(1)
    const first = playing()
    const restore = service.addFault({ action: 'asset/list', status: 502 })
    await tickAt(first.endDate)
    expect([playing().id, errors()]).toEqual([first.id, []])
    restore()
    await tickAt(first.endDate + 1000)
    expect(playing().startDate).toBe(first.endDate)
  })

  it("doesn't take the place of a channel that the viewer is zapping to", async () => {
    await zapTo(1)
    const { release } = holdReply('assetIdEqual')
    const zapping = zapTo(2)
    await tickAt(playing().endDate)
    release()
    await zapping
    expect(streams()).toEqual([channel(2).id, undefined])
  })

  it("doesn't bring back a channel that was stopped during the move", async () => {
    await zapTo(1)
    const { endDate } = playing()
    const advance = stores.playoutStore.advance({ type: LIVE, playableAsset: channel(1), liveTimestamp: endDate + 1 })
    stores.playoutStore.reset()
    await advance
    expect(streams()).toEqual([undefined, undefined])
  })

  it('goes from catch-up to the next programme at its end, and from start-over to the one on air', async () => {
    const day = await dayOf(1)
    const onAir = day.findIndex(({ endDate }) => endDate > NOON)
    await play({ type: CATCHUP, id: day[onAir - 2]?.id, autoplayNextProgram: true })
    await stores.timeWatcher.setCurrentTime(3599.8, 3600)
    await stores.timeWatcher.setCurrentTime(NOON / 1000, 3600)
    expect(playing().id).toBe(day[onAir - 2]?.id)
    await stores.timeWatcher.setCurrentTime(3599.9, 3600)
    expect([stores.playoutStore.type, playing().id]).toEqual([CATCHUP, day[onAir - 1]?.id])

    await play({ type: START_OVER, id: playing().id })
    await stores.timeWatcher.setCurrentTime(playing().duration / 1000, playing().duration / 1000)
    expect([stores.playoutStore.type, playing().id]).toEqual([START_OVER, day[onAir]?.id])
  })

  it.each([
    { type: CATCHUP, next: undefined },
    { type: START_OVER, next: LIVE },
  ])('goes from $type to $next when the next catch-up has expired', async ({ type, next }) => {
    const [, program] = await dayOf(1, -1)
    await play({ type, id: program?.id, autoplayNextProgram: true })
    channel(1).data.catchUpBuffer = 60_000
    await stores.timeWatcher.setCurrentTime(playing().duration / 1000, playing().duration / 1000)
    expect([stores.playoutStore.type, stores.timeWatcher.loadingNextProgram]).toEqual([next, false])
  })
})

describe.each([
  { guide: 'not cached', limit: -1 },
  { guide: 'cached', limit: undefined },
])('a mosaic event with the guide $guide', ({ limit }) => {
  beforeEach(() => void setEpgLimitCache(limit))

  const approachEvent = async () => {
    const event = await findEvent()
    vi.setSystemTime(event.startDate - 300_000)
    await zapTo(SPORTS)
    await tickAt(event.startDate - 10_000)
    await tickAt(event.startDate + 1000)
    return event
  }

  it('is switched to after its start, and left before its end', async () => {
    const event = await approachEvent()
    expect([streams(), playing().id]).toEqual([[channel(SPORTS).id, undefined], event.id])

    await tickAt(event.startDate + 90_000)
    expect(streams()).toEqual([channel(MULTIVIEW).id, channel(SPORTS).id])
    expect(stores.playoutStore.isMosaicPlayback()).toBe(true)
    expect(stores.playoutStore.getCurrentPermanentLinearAssetId()).toBe(channel(SPORTS).id)

    await tickAt(event.endDate - 20_000)
    await tickAt(event.endDate - 19_000)
    expect(streams()).toEqual([channel(SPORTS).id, channel(SPORTS).id])
    await tickAt(event.endDate + 1000)
    await tickAt(event.endDate + 100_000)
    expect([streams(), playing().startDate]).toEqual([[channel(SPORTS).id, undefined], event.endDate])
    expect(errors()).toEqual([])
  })

  it("doesn't pull in a viewer who has zapped away", async () => {
    const event = await approachEvent()
    await stores.playoutStore.init({ type: LIVE, playableAsset: channel(2) })
    await tickAt(event.startDate + 200_000)
    expect(streams()).toEqual([channel(2).id, undefined])
  })

  it('opens with the mosaic as the asset and the chosen picture playing', async () => {
    const event = await findEvent()
    vi.setSystemTime(event.startDate + 600_000)
    const mosaic = assertPresence(await getFutureProgram(channel(MULTIVIEW).id, Date.now(), true))
    const picture = mosaic.data.mosaicInfo.mosaicChannelsInfo?.[2]

    await zapTo(SPORTS, { mosaic: undefined })
    expect([streams(), playing().id]).toEqual([[channel(MULTIVIEW).id, channel(SPORTS).id], mosaic.id])
    await play({ type: LIVE, id: channel(MULTIVIEW).id, mosaic: { externalId: picture?.channelExternalId } })
    expect(playing().id).toBe(mosaic.id)
    expect(stores.playoutStore.subAsset?.data).toMatchObject({ externalId: picture?.channelExternalId })
    await play({ type: START_OVER, id: event.id })
    expect(streams()).toEqual([mosaic.id, event.id])

    const source = assertPresence(await getFutureProgram(channel(SPORTS).id, Date.now()))
    await addMosaicProgramsToPrograms([source])
    expect(source.mosaicProgram?.id).toBe(mosaic.id)
  })
})

describe('binge watching', () => {
  const playEpisode = async (wSql: string) => {
    const type = stores.dmsStore.dms?.mediaTypes.Episode
    await play({ type: VOD, id: await findId(`(and asset_type='${type}' ${wSql})`) })
    const episode = stores.playoutStore.currentAsset
    if (!(episode instanceof Episode)) throw new Error('No episode plays')
    return { episode, duration: Number(episode.data.duration) / 1000 }
  }

  it('offers the next episode from the credits, and starts it when asked', async () => {
    const { episode, duration } = await playEpisode("SeasonNumber='1' EpisodeNumber='1'")
    const watcher = stores.timeWatcher
    await watcher.setCurrentTime(duration - 5, duration)
    await watcher.setCurrentTime(duration - 4, duration, { watchNow: true, timerInProgress: true })
    expect(watcher).toMatchObject({ smartNextEpisode: true, showNextButtonTime: episode.creditStartOffset })
    expect(stores.playoutStore.currentAsset).toBe(episode)
    await watcher.setCurrentTime(duration - 3, duration, { watchNow: true })
    expect(stores.playoutStore.currentAsset).toMatchObject({ seriesId: episode.seriesId, episodeNumber: 2 })
    expect(watcher).toMatchObject({ loadingNextProgram: false, showSeriesPage: false, nextEpisode: undefined })
  })

  it('shows the series page when the service names no next episode', async () => {
    const { episode, duration } = await playEpisode("EpisodeNumber='1'")
    service.addFault({ action: 'assethistory/*', code: '4711' })
    await stores.timeWatcher.setCurrentTime(duration, duration, { watchCredits: true })
    expect([stores.timeWatcher.showSeriesPage, stores.playoutStore.currentAsset]).toEqual([true, episode])
  })
})
