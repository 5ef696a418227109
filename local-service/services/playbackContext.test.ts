/*
 * Runs a local service on a fixed clock and checks, through the service client, when an asset
 * plays, why it is refused, how streams are counted and which positions are kept. One service and
 * one catalogue serve the whole run; before each test the service is reset and a player signs in
 * as alex. Tests that need a special household change the service's state directly and then ask
 * through the player, as an application would.
 */
import { afterAll, beforeAll, beforeEach, describe, expect, it } from 'vitest'
import * as client from '../../service-client'
import { type LocalService, startLocalService } from '../startLocalService'
import type { Household, Recording } from '../state/DemoState'
import { type PlaybackOptions, signInPlayer, type TestPlayer } from '../streams/testPlayback'
import { buildTestCatalogue } from '../testCatalogue'
import type { WireAsset } from '../wire'

/**
 * The programme ids below are past, running or still to come as seen from this moment, so moving
 * it changes what the tests expect.
 */
const NOW = new Date('2026-03-10T12:20:00Z')
const [CHANNEL, FILM, UNBOUGHT, SERIES, GEO_BLOCKED] = [11, 22, 24, 30, 23]
const [PAST, RUNNING, COMING, PAST_WITHOUT_RIGHTS] = [11_020, 11_024, 11_025, 12_020]

const catalogue = buildTestCatalogue(NOW)
// These changes are made once, before the service starts, and hold for the whole run, since
// buildCatalogue hands out this same object.
Object.assign(catalogue.assets.get(GEO_BLOCKED) ?? {}, { geoBlockRuleId: 1 })
Object.assign(catalogue.assets.get(SERIES) ?? {}, { mediaFiles: [] })
Object.assign(catalogue.programme(PAST_WITHOUT_RIGHTS) ?? {}, { enableCatchUp: false, enableStartOver: false })
// With a trailer file, the unbought film can show that trailers play without an entitlement while
// the film itself is refused.
catalogue.assets.get(UNBOUGHT)?.mediaFiles.push({ objectType: 'RevudaMediaFile', type: 'Trailer_DASH', duration: 90 })

let service: LocalService
let player: TestPlayer

/**
 * Fetched anew on each call, since the state may have been reset in between.
 */
const household = () => [...service.state.households.values()][0] as Household

/**
 * Also checks that the answer is consistent: a refusal has one BLOCK action and no source, a
 * playable answer has one source and no action. Undefined therefore means that the asset plays.
 */
const refusalOf = ({ sources, actions, messages }: client.RevudaPlaybackContext) => {
  const code = messages?.[0]?.code
  expect(actions?.map(({ type }) => type)).toEqual(code ? ['BLOCK'] : [])
  expect(sources).toHaveLength(code ? 0 : 1)
  return code
}

beforeAll(async () => {
  service = await startLocalService({ port: 0, now: () => NOW, buildCatalogue: () => catalogue })
})
afterAll(() => service.close())

beforeEach(async () => {
  service.reset()
  player = await signInPlayer(service, 'alex')
})

describe('asset/getPlaybackContext', () => {
  it.each<[number, PlaybackOptions, string, string]>([
    [FILM, {}, 'vod/22/manifest.mpd', 'Main_DASH'],
    [FILM, { streamerType: 'applehttp' }, 'vod/22/master.m3u8', 'Main_DASH'],
    [CHANNEL, {}, 'live/11/manifest.mpd', 'Live_DASH'],
    [RUNNING, { type: 'epg', context: 'START_OVER' }, 'programme/11024/manifest.mpd', 'Main_DASH'],
    [PAST, { type: 'epg', context: 'CATCHUP' }, 'programme/11020/manifest.mpd', 'Main_DASH'],
    [UNBOUGHT, { context: 'TRAILER' }, 'trailer/24/manifest.mpd', 'Trailer_DASH'],
  ])('plays %i %o from %s', async (id, options, path, type) => {
    const { sources } = await player.getContext(id, options)
    const url = `${service.url}/media/${path}`
    expect(sources).toMatchObject([{ url, type, format: options.streamerType ?? 'mpegdash', drm: [] }])
    expect((await fetch(url)).status).toBe(200)
  })

  it.each<[string, number, PlaybackOptions]>([
    ['NotEntitled', UNBOUGHT, {}],
    ['GeoBlocked', GEO_BLOCKED, {}],
    ['NoFilesFound', SERIES, {}],
    ['NoFilesFound', CHANNEL, { streamerType: 'multicast' }],
    ['ProgramNotStarted', COMING, { type: 'epg', context: 'START_OVER' }],
    ['StartOverNotEnabled', PAST_WITHOUT_RIGHTS, { type: 'epg', context: 'START_OVER' }],
    ['CatchUpNotEnabled', PAST_WITHOUT_RIGHTS, { type: 'epg', context: 'CATCHUP' }],
  ])('refuses with %s: %i %o', async (code, id, options) => {
    expect(refusalOf(await player.getContext(id, options))).toBe(code)
  })

  it('fails for an unknown asset', async () => {
    await expect(player.getContext(404)).rejects.toMatchObject({ code: '4039' })
  })

  it.each<[string, number, Recording['end'], string | undefined]>([
    ['recorded', PAST, undefined, undefined],
    ['running', RUNNING, undefined, undefined],
    ['scheduled', COMING, undefined, 'RecordingNotPlayable'],
    ['deleted', PAST, 'DELETED', 'RecordingNotPlayable'],
  ])('answers for a %s recording', async (_, programmeId, end, code) => {
    const programme = catalogue.programme(programmeId) as WireAsset
    // Written straight into the household under id 7, so even a programme that is already over can
    // be recorded. No status is stored; the expected one follows from the programme's times and
    // from end.
    household().recordings.set(7, { id: 7, programme, end, type: 'SINGLE', createDate: 0, updateDate: 0 })
    expect(refusalOf(await player.getContext(7, { type: 'recording' }))).toBe(code)
  })
})

describe('the stream limit', () => {
  const streamingDevices = async () =>
    (await player.request(new client.StreamingDeviceListAction({}))).objects.map(({ udid }) => udid)

  it('refuses the busy household until the other device is removed', async () => {
    const busy = await signInPlayer(service, 'busy')
    expect(refusalOf(await busy.getContext(FILM))).toBe('ConcurrencyLimitation')
    await busy.request(new client.HouseholdDeviceDeleteAction({ udid: 'demo-living-room' }))
    expect(refusalOf(await busy.getContext(FILM))).toBeUndefined()
  })

  it('counts a device once, and frees its stream when it stops', async () => {
    // The living room already plays, so the test box takes the second and last stream and the
    // phone is the one refused.
    household().concurrentLimit = 2
    const phone = await signInPlayer(service, 'robin', 'demo-phone')
    await player.getContext(FILM)
    expect(refusalOf(await player.getContext(CHANNEL))).toBeUndefined()
    // The film's last report arrives after the channel has started.
    await player.report(FILM, 'STOP')
    // A late stop for the film must not release the stream that the channel now holds on the same
    // device.
    expect(refusalOf(await phone.getContext(FILM))).toBe('ConcurrencyLimitation')
    expect(await streamingDevices()).toEqual(['demo-living-room', 'test-box'])
    await player.report(CHANNEL, 'STOP')
    expect(refusalOf(await phone.getContext(FILM))).toBeUndefined()
  })

  it('lists a device for as long as its player reports', async () => {
    await player.getContext(FILM)
    service.shiftClock(60)
    // The report renews the device's place in the list; with no further report it drops out.
    await player.report(FILM, 'HIT', 60)
    service.shiftClock(120)
    expect(await streamingDevices()).toContain('test-box')
    service.shiftClock(180)
    expect(await streamingDevices()).toEqual(['demo-living-room'])
  })
})

it('keeps reported positions, except those of a load, an error or a live channel', async () => {
  await player.report(FILM, 'HIT', 600)
  await player.report(FILM, 'LOAD')
  await player.report(FILM, 'ERROR')
  await player.report(CHANNEL, 'HIT', 30)
  const assetIdIn = `${FILM},${CHANNEL}`
  const bookmarks = new client.BookmarkListAction({ filter: new client.RevudaBookmarkFilter({ assetIdIn }) })
  // The channel was asked for too but has no entry, and the film keeps 600 despite the later load
  // and error.
  expect((await player.request(bookmarks)).objects).toMatchObject([
    { id: '22', position: 600, finishedWatching: false },
  ])
  const history = new client.AssetHistoryListAction({ filter: new client.RevudaAssetHistoryFilter({ assetIdIn }) })
  expect((await player.request(history)).objects).toMatchObject([{ assetId: FILM, position: 600, duration: 6000 }])
})
