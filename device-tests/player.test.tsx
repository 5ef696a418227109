import { afterEach, beforeEach, expect, it } from '@jest/globals'
import { screen, waitFor } from '@testing-library/react-native'
import { firstValueFrom } from 'rxjs'
import { TUTORIAL_ID } from '../local-service/catalogue/tutorial'
import { OttUserLoginAction, RevudaClient } from '../service-client'
import { AndroidPlayerSurface } from '../src/platform/player/AndroidPlayerSurface'
import type { PlayerParams } from '../src/platform/player/commands'
import { toVideoSource } from '../src/platform/player/device/videoSource'
import { type PlayerEvent, TPlayerEvent } from '../src/platform/player/events'
import { SubtitleInset, surface } from '../src/platform/player/surface'
import { describeEvents, START_SEQUENCE } from '../src/platform/player/testing/describeEvents'
import { MEDIA } from '../src/platform/player/testing/playerParams'
import { nativePlayerEventJSONParser } from '../src/player/bridge/nativePlayerEventJSONParser'
import { playerNative } from '../src/player/bridge/playerNative'
import { RevudaPlayer } from '../src/player/bridge/RevudaPlayer'
import { device, service } from './harness/device'
import { renderView, settle } from './harness/renderApplication'
import { videoModules, wakeLock } from './harness/standIns/video'
import {
  AAC,
  CHANNEL,
  DOLBY,
  getVideoView,
  offerTracks,
  queryVideoView,
  readSound,
  readSubtitles,
  type SoundTrack,
  sendProgress,
  sendVideoEvent,
  startVideo,
} from './harness/videoView'

const { isAndroid } = device
const NOON = Date.UTC(2026, 0, 1, 12)
const events: PlayerEvent[] = []
const payloadTypes = new Set<string>()
let zs = ''

/** Waits for an event, and takes it with all before it. */
const takeUntil = async (name: string): Promise<PlayerEvent[]> => {
  await waitFor(() => expect([...describeEvents(events), ...events.map(({ type }) => type)]).toContain(name))
  return events.splice(0)
}

const load = async (params: Partial<PlayerParams> = {}) => {
  playerNative.loadMedia(TUTORIAL_ID, zs, { ...MEDIA, ...params })
  await settle()
  await waitFor(getVideoView)
}

const play = async (params?: Partial<PlayerParams>) => {
  await load(params)
  await startVideo()
  return takeUntil('playing')
}

beforeEach(async () => {
  const login = new OttUserLoginAction({ partnerId: 1, username: 'alex', password: 'demo', udid: 'demo-living-room' })
  const client = new RevudaClient({ endpointUrl: service.url, clientTag: 'test' })
  zs = (await firstValueFrom(client.request(login))).loginSession?.zs ?? ''
  events.length = 0
  playerNative.eventEmitter.addListener(TPlayerEvent, payload => {
    const event = nativePlayerEventJSONParser(payload)
    payloadTypes.add(typeof payload)
    if (event) events.push(event)
  })
  surface.setSubtitleInset(SubtitleInset.nothing)
  await renderView(isAndroid ? <AndroidPlayerSurface /> : <RevudaPlayer />)
  playerNative.setup(1, {
    serverUrl: service.url,
    trackSelection: { audioLanguage: 'de', textLanguage: '' },
    abrSettings: { maxVideoBitrate: 4e6 },
    loadControlBuffers: { maxPlayerBufferMs: 50_000 },
  })
})

afterEach(() => {
  playerNative.eventEmitter.removeAllListeners(TPlayerEvent)
  playerNative.destroy()
})

it("plays the system's kind of stream with the settings, and reports in the system's form", async () => {
  const started = await play({ startPosition: 12, initialVolume: 0.5 })
  expect(describeEvents(started)).toEqual(START_SEQUENCE)
  expect([...payloadTypes]).toEqual([isAndroid ? 'string' : 'object'])
  expect(getVideoView().props).toMatchObject({
    src: {
      uri: expect.stringMatching(isAndroid ? /\.mpd$/ : /\.m3u8$/),
      startPosition: 12_000,
      bufferConfig: { maxBufferMs: 50_000 },
    },
    paused: false,
    volume: 0.5,
    maxBitRate: 4e6,
    focusable: false,
    controlsStyles: { hideLiveBadge: true },
  })
  expect(readSound()).toMatchObject({ language: 'de' })
  expect(readSubtitles()).toBeUndefined()
  const capabilities = { isHardwareHevcSupported: true, isSoftwareHevcSupported: true, isHardwareDrmSupported: false }
  expect(started.filter(({ type }) => type === 'drmInitialized')).toMatchObject(isAndroid ? [capabilities] : [])
})

it.each([
  { kind: 'a channel', isChannel: true, stream: CHANNEL, duration: 60, clock: { currentProgramTime: NOON + 50_000 } },
  { kind: 'a film with a clock', isChannel: false, stream: {}, duration: 3600, clock: {} },
])('takes $kind for what the load says', async ({ isChannel, stream, duration, clock }) => {
  await load({ isChannel })
  await startVideo(stream)
  expect(await takeUntil('playing')).toContainEqual({ type: 'durationChanged', duration })
  await sendProgress({ currentTime: 50, windowStartMs: NOON })
  const updates = (await takeUntil('timeUpdate')).filter(({ type }) => type === 'timeUpdate')
  expect(updates).toEqual([{ type: 'timeUpdate', position: 50, bufferPosition: 70, ...clock }])
})

it('seeks, pauses, resumes, ends and replays', async () => {
  await play()
  playerNative.seekTo(600)
  expect(videoModules.VideoManager.seekCmd.mock.lastCall?.[1]).toBe(600)
  await sendProgress({ currentTime: 1 })
  await sendVideoEvent('onVideoSeek', { currentTime: 600, seekTime: 600 })
  expect(describeEvents(await takeUntil('playing'))).toEqual(['seeking', 'BUFFERING', 'READY', 'playing'])

  await sendVideoEvent('onVideoAudioBecomingNoisy')
  await sendVideoEvent('onVideoPlaybackStateChanged', { isPlaying: false })
  expect(getVideoView().props.paused).toBe(true)
  playerNative.play()
  await sendVideoEvent('onVideoPlaybackStateChanged', { isPlaying: true })
  expect(describeEvents(await takeUntil('playing'))).toEqual(['pause', 'play', 'playing'])

  await sendVideoEvent('onVideoPlaybackStateChanged', { isPlaying: false })
  await sendVideoEvent('onVideoEnd')
  expect(describeEvents(await takeUntil('stopped'))).toEqual(['timeUpdate', 'ended', 'stopped'])
  playerNative.replay()
  await sendVideoEvent('onVideoSeek', { currentTime: 0, seekTime: 0 })
  await sendVideoEvent('onVideoPlaybackStateChanged', { isPlaying: true })
  await takeUntil('playing')
  expect(getVideoView().props.paused).toBe(false)
})

/** Android's view reports these waits as buffering. */
const itOnApple = isAndroid ? it.skip : it

itOnApple('waits for a picture that needs long to start, and pauses only when the system refuses it', async () => {
  await load()
  await sendVideoEvent('onPlaybackRateChange', { playbackRate: 1 })
  await startVideo({}, { isSlow: true })
  await takeUntil('BUFFERING')
  expect(getVideoView().props.paused).toBe(false)
  await sendVideoEvent('onVideoPlaybackStateChanged', { isPlaying: true })
  await takeUntil('playing')

  await sendVideoEvent('onPlaybackRateChange', { playbackRate: 0 })
  await sendVideoEvent('onVideoPlaybackStateChanged', { isPlaying: false })
  await takeUntil('pause')
  expect(getVideoView().props.paused).toBe(true)
})

it('switches tracks, and reports the rendition where the system tells it', async () => {
  await play()
  for (const [index, language] of ['en', 'de'].entries()) {
    playerNative.changeTrack(`text:${index}`)
    expect(await takeUntil('textTrackChanged')).toMatchObject([{ language }])
    await waitFor(() => expect(readSubtitles()).toBe(language))
  }
  await sendVideoEvent('onVideoBandwidthUpdate', { bitrate: 2e6, trackId: '360p' })
  playerNative.changeTrack('audio:0')
  const changes = await takeUntil('audioTrackChanged')
  const bitrates = changes.flatMap(event => (event.type === 'playbackInfoUpdated' ? event.videoBitrate : []))
  expect(bitrates[0]).toBe(isAndroid ? 1e6 : undefined)
})

it('has no subtitles on the pages, but in the player, which goes on with the same stream', async () => {
  surface.setSubtitleInset(SubtitleInset.page)
  await play()
  playerNative.changeTrack('text:0')
  await takeUntil('textTrackChanged')
  const readOpacity = () => getVideoView().props.subtitleStyle.opacity
  // Apple's view takes no other while the stream runs.
  const first = readOpacity()
  const readShown = () => ((isAndroid ? readOpacity() : first) ? readSubtitles() : undefined)
  expect(readShown()).toBeUndefined()
  surface.setSubtitleInset(SubtitleInset.nothing)
  await waitFor(() => expect(readShown()).toBe('en'))
})

it('ends a lost connection in one error, and ignores the view of an earlier load', async () => {
  await play()
  const { onVideoError } = getVideoView().props
  const error = isAndroid ? { errorCode: '22001' } : { domain: 'NSURLErrorDomain', code: -1009 }
  await play()
  onVideoError({ nativeEvent: { error: { errorCode: '23001' } } })
  await sendVideoEvent('onVideoError', { error })
  expect(await takeUntil('IDLE')).toEqual([
    { type: 'error', errorType: 'IO_ERROR', errorCode: '7011' },
    { type: 'stateChanged', newState: 'IDLE' },
  ])
  expect(queryVideoView()).toBeUndefined()
})

it("takes a server's HTTP error for a failure that can pass", async () => {
  await play()
  const error = isAndroid ? { errorCode: '22004' } : { domain: 'CoreMediaErrorDomain', code: -12661 }
  await sendVideoEvent('onVideoError', { error })
  expect((await takeUntil('IDLE'))[0]).toMatchObject({ type: 'error', errorType: 'IO_ERROR' })
})

it('covers the picture, and lets go of the wake lock when it is destroyed', async () => {
  await play()
  playerNative.setPlayerVisibility(false)
  playerNative.setKeepAwake(true)
  await screen.findByTestId('playerCover')
  expect([wakeLock.isHeld, getVideoView().props.paused]).toEqual([true, false])
  playerNative.destroy()
  expect(wakeLock.isHeld).toBe(false)
})

it('passes licence settings on, and starts a start-over at its beginning', () => {
  const drm = [{ keySystem: 'fairplay', licenseUrl: 'https://keys.example', certificate: 'Q0VSVA==' } as const]
  const media = {
    url: 'https://cdn.example',
    autoplay: true,
    audioLanguages: [],
    textLanguages: [],
    buffers: {},
    live: {},
  }
  expect(toVideoSource({ ...media, drm, startPosition: 0 })).toMatchObject({
    startPosition: 1,
    drm: {
      type: 'fairplay',
      licenseServer: 'https://keys.example',
      certificateUrl: expect.stringContaining('base64,Q0VSVA=='),
    },
  })
})

/** On Apple's systems a language has one track, whatever its formats. */
const itOnAndroid = isAndroid ? it : it.skip

itOnAndroid("takes the viewer's language where the sound can be decoded", async () => {
  const [en, de] = [
    { language: 'en', type: AAC },
    { language: 'de', type: AAC },
  ]
  const [enDolby, deDolby] = [
    { language: 'en', type: DOLBY },
    { language: 'de', type: DOLBY },
  ]
  const hear = async (...audioTracks: SoundTrack[]) => {
    await load()
    await startVideo({ audioTracks })
    return readSound()
  }
  expect(await hear(enDolby, en)).toEqual(en)
  expect(await hear(en, deDolby, de)).toEqual(de)
  // Only trying tells that there is no decoder: the view fails before the first picture.
  const audioTracks = [en, deDolby]
  await load()
  await offerTracks({ audioTracks })
  expect(readSound()).toEqual(deDolby)
  events.length = 0
  await sendVideoEvent('onVideoError', { error: { errorCode: '24001' } })
  await startVideo({ audioTracks })
  expect(readSound()).toEqual(en)
  expect(describeEvents(await takeUntil('playing'))).toEqual(START_SEQUENCE.slice(1))
})

itOnAndroid('goes on when the view has fallen behind a channel, and returns to live by itself', async () => {
  await load({ isChannel: true })
  await startVideo(CHANNEL)
  await takeUntil('playing')
  await sendVideoEvent('onVideoError', { error: { errorCode: '21002' } })
  await sendVideoEvent('onVideoPlaybackStateChanged', { isPlaying: false })
  await sendVideoEvent('onVideoPlaybackStateChanged', { isPlaying: true })
  expect(describeEvents(await takeUntil('playing'))).toEqual(['playing'])
})
