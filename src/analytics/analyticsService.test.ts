import { appStore, collectedEvents, type DmsRecord, featureEnabler, Program, pluginsMap } from '@integration'
import { runInAction } from 'mobx'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { logger } from '@/logging/logger'
import { picture } from '@/picture/picture'
import { localStorage } from '@/platform/localStorage'
import { TPlayerEvent } from '@/platform/player/events'
import { playerNative } from '@/player/bridge/playerNative'
import { playerStore } from '@/player/PlayerStore'
import { VideoTrack } from '@/player/tracks/Track'
import { programRecord } from '../../integration/testing/entityRecords'
import { testParameters } from '../../integration/testing/testApplication'
import { analyticsService } from './analyticsService'
import { performanceAnalytics } from './performanceAnalytics'

const MINUTE_MS = 60_000
const CHANNEL_ID = 2
const PLAYBACK_SWITCHES = {
  allowDevicePlaybackErrorEvent: true,
  allowDevicePlaybackActionEvent: true,
  allowDevicePlaybackOverlayEvent: true,
}

let stop: () => void

const start = (events: Record<string, unknown>) => {
  const dms: Partial<DmsRecord> = { analytics: { plugins: [{ collector: {} }], events } }
  runInAction(() => {
    Object.assign(appStore.dmsStore, { dms })
    featureEnabler.variations = new Map([['ANALYTICS', true]])
  })
  appStore.qelAnalytics.init(testParameters(''), dms)
  stop = analyticsService.init()
}

const setPlayer = (fields: Partial<typeof playerStore>) => runInAction(() => Object.assign(playerStore, fields))
const emit = (event: object) => playerNative.eventEmitter.emit(TPlayerEvent, JSON.stringify(event))

beforeEach(() => {
  vi.useFakeTimers()
  localStorage.init()
  collectedEvents.length = 0
  setPlayer({
    asset: new Program(programRecord()),
    currentPlayMode: 'CATCHUP',
    normalizedCurrentTime: 1000,
    isFirstPlaySent: false,
    videoTracks: [],
  })
})

afterEach(() => {
  stop()
  vi.useRealTimers()
  vi.restoreAllMocks()
  logger.setCategoriesFilter({ mode: 'none' })
})

describe('playback events', () => {
  const concurrency = { type: 'loadMediaFailed', code: 'ConcurrencyLimitation' }

  it.each([
    { event: { type: 'play' }, sent: { playbackAction: 'FIRST_PLAY' } },
    { event: { type: 'play' }, player: { isFirstPlaySent: true }, sent: { playbackAction: 'PLAY' } },
    { event: { type: 'pause' }, sent: { playbackAction: 'PAUSE' } },
    { event: { type: 'ended' }, sent: { playbackAction: 'FINISH' } },
    { event: { type: 'seeking', targetPosition: 1060 }, sent: { playbackAction: 'SEEK' } },
    { event: { type: 'seeking', targetPosition: 940 }, sent: { playbackAction: 'SEEK' } },
    { event: { type: 'seeking', targetPosition: 1061 }, sent: { playbackAction: 'FF' } },
    { event: { type: 'seeking', targetPosition: 900 }, sent: { playbackAction: 'RW' } },
    { event: { type: 'loadMediaFailed', code: 404 }, sent: { eventType: 'PLAYBACK_ERROR', errorCode: '404' } },
    { event: { ...concurrency, name: 'OTTError' }, sent: { overlayAction: 'REACHED_CONCURRENCY_HH_LIMIT' } },
    { event: { ...concurrency, name: 'Other' } },
    { event: { type: 'error' } },
    { event: { type: 'audioTrackChanged', language: 'de' }, sent: { overlayAction: 'AUDIO_CHANGE', languageId: 'de' } },
    { event: { type: 'textTrackChanged' } },
    { event: { type: 'videoTrackChanged' }, sent: { overlayAction: 'VIDEO_BITRATE_CHANGE' } },
    { event: { type: 'pause' }, player: { asset: undefined } },
    { event: { type: 'error', errorCode: '7' }, player: { asset: undefined }, sent: { errorCode: '7', mediaId: 0 } },
    { event: { type: 'error', errorCode: '7' }, player: { currentPlayMode: 'RECORDING' as const } },
  ])('$event with $player sends $sent', ({ event, player = {}, sent }) => {
    start(PLAYBACK_SWITCHES)
    setPlayer(player)
    emit(event)
    expect(collectedEvents).toMatchObject(sent ? [sent] : [])
  })

  it('describes a programme by its channel and the selected track', () => {
    const track = { label: '', width: 1920, height: 1080, bitrate: 1, isAdaptive: false }
    const videoTracks = ['110,x,hls', '111,abc,dash'].map(
      (id, index) => new VideoTrack({ ...track, id, isSelected: index > 0 }),
    )
    start(PLAYBACK_SWITCHES)
    setPlayer({ videoTracks, currentProgramId: 3 })
    emit({ type: 'pause' })
    expect(collectedEvents[0]).toMatchObject({
      mediaId: CHANNEL_ID,
      epgId: '3',
      mediaPosition: 1000,
      mediaType: 'CATCHUP',
      fileId: '111',
      fileType: 'dash',
      mediaResolution: '1920x1080',
    })
  })

  it('obeys each switch, and leaves the other listeners when it stops', () => {
    const otherListener = vi.fn()
    playerNative.eventEmitter.addListener(TPlayerEvent, otherListener)
    start({ allowDevicePlaybackActionEvent: true })
    emit({ type: 'error', errorCode: '7' })
    emit({ type: 'pause' })
    stop()
    emit({ type: 'pause' })
    expect(collectedEvents).toMatchObject([{ playbackAction: 'PAUSE' }])
    expect(otherListener).toHaveBeenCalledTimes(3)
  })
})

describe('heartbeats', () => {
  it.each([
    { setting: { period: MINUTE_MS }, beats: 10 },
    { setting: { period: 0 }, beats: 2 },
    { setting: true, beats: 2 },
    { setting: { period: -1 }, beats: 0 },
    { setting: { period: 2 ** 31 }, beats: 0 },
    { setting: undefined, beats: 0 },
  ])('$setting gives $beats in ten minutes, and none after the stop', async ({ setting, beats }) => {
    start({ highFrequencyHeartbeat: setting })
    await vi.advanceTimersByTimeAsync(10 * MINUTE_MS)
    stop()
    await vi.advanceTimersByTimeAsync(10 * MINUTE_MS)
    expect(collectedEvents).toHaveLength(beats)
  })

  it('reports the state of the box, and "streaming" while it plays', async () => {
    vi.stubGlobal('navigator', { onLine: true })
    start({ lowFrequencyHeartbeat: true })
    await vi.advanceTimersByTimeAsync(10 * MINUTE_MS)
    picture.send({ type: 'moves' })
    await vi.advanceTimersByTimeAsync(10 * MINUTE_MS)
    picture.send({ type: 'cancelled' })
    const box = { interface: 'HDMI', separateAudio: 'NO', networkInUse: 'WLAN', rcPairingStatus: 'CONNECTED' }
    expect(collectedEvents).toMatchObject([
      { ...box, status: 'UP', backendConnectivity: 'ONLINE' },
      { status: 'STREAMING' },
    ])
  })
})

it('reports a software update once, and none after the installation', () => {
  localStorage.removeItem('appVersion')
  start({ allowDeviceActionEvents: true })
  localStorage.setItem('appVersion', '0.0.0-older')
  analyticsService.init()
  analyticsService.init()
  expect(collectedEvents).toMatchObject([{ action: 'SOFTWARE_UPDATE' }])
})

it('sends a timing once, and only if it is switched on, was started and was not dropped', () => {
  start({ playbackStart: true })
  const emitBoth = (stage: 'start' | 'stop') => {
    for (const type of ['playbackStart', 'playbackResume'] as const) performanceAnalytics.emitEvent({ type, stage })
  }
  emitBoth('start')
  performanceAnalytics.resetAllEvents()
  emitBoth('stop')
  emitBoth('start')
  vi.advanceTimersByTime(2500)
  emitBoth('stop')
  emitBoth('stop')
  expect(collectedEvents).toMatchObject([
    { metric: 'Playback Start', value: 2.5, param1: String(CHANNEL_ID), param2: 'CATCHUP' },
  ])
})

it('logs a failed send, without the session token', async () => {
  const failure = {
    request: { url: 'http://127.0.0.1/events', body: '{"zs":"secret-token"}' },
    response: { status: 502 },
  }
  vi.spyOn(pluginsMap, 'collector').mockReturnValue({ send: () => Promise.reject(failure) })
  vi.spyOn(console, 'log').mockReturnValue()
  start(PLAYBACK_SWITCHES)
  logger.setCategoriesFilter({ mode: 'categories', include: ['ANALYTICS'] })
  emit({ type: 'pause' })
  await vi.advanceTimersByTimeAsync(0)

  const message = logger.getLogs().at(-1)?.message
  expect(message).toMatch(/^Error: failed to send analytics event - eventData: .*PAUSE.*\/events .*"status":502/)
  expect(message).not.toContain('secret-token')
})
