import { describe, expect, it, vi } from 'vitest'
import type { PlayerCommands } from '../commands'
import { CONNECTION_ERROR } from '../events'
import { describeEvents, START_SEQUENCE } from '../testing/describeEvents'
import { CATCH_UP, MEDIA, START_OVER } from '../testing/playerParams'
import { type ScriptedPlayer, SERVER_URL, scriptPlayer } from '../testing/scriptPlayer'
import { WAIT_LIMIT_MS } from './Playback'

let test: ScriptedPlayer
let player: PlayerCommands
scriptPlayer(created => {
  test = created
  player = created.player
})

const BROKEN = { errorType: 'SOURCE_ERROR', errorCode: '4001' }
const SEEK = ['seeking', 'BUFFERING', 'READY']
const NOON = Date.UTC(2026, 0, 1, 12)

describe('the order of events', () => {
  it('starts a load on a later turn, and ends it with "playing" and time updates', async () => {
    player.load('7', MEDIA)
    expect(test.events).toEqual([])
    await test.settle()
    test.engine.getStream().start()
    test.engine.getStream().advance(0.25)
    expect(await test.takeNames()).toEqual([...START_SEQUENCE, 'timeUpdate'])
  })

  it.each<{ what: string; act: () => unknown; events: string[] }>([
    { what: 'pausing twice', act: () => [player.pause(), player.pause()], events: ['pause'] },
    { what: 'play while playing', act: () => player.play(), events: [] },
    { what: 'a resume', act: () => [player.pause(), player.play()], events: ['pause', 'play', 'playing'] },
    { what: 'a seek', act: () => player.seekTo(60), events: [...SEEK, 'playing'] },
    { what: 'a seek while paused', act: () => [player.pause(), player.seekTo(60)], events: ['pause', ...SEEK] },
    {
      what: 'a replay while paused',
      act: () => [player.pause(), player.replay()],
      events: ['pause', ...SEEK, 'play', 'playing'],
    },
    { what: 'a stop', act: () => player.stop(), events: ['stopped', 'IDLE'] },
    {
      what: 'commands after a stop',
      act: () => [player.stop(), player.replay(), player.pause()],
      events: ['stopped', 'IDLE'],
    },
    { what: 'unplugged headphones', act: () => test.engine.getStream().listener.onInterrupted(), events: ['pause'] },
  ])('answers $what', async ({ act, events }) => {
    await test.start()
    act()
    expect(test.events).toEqual([])
    expect(await test.takeNames()).toEqual(events)
  })

  it('reports a stall as buffering, without a pause or time updates', async () => {
    const stream = await test.start()
    stream.listener.onActivity('waiting')
    stream.listener.onActivity('waiting')
    stream.advance(0)
    stream.listener.onActivity('running')
    await vi.advanceTimersByTimeAsync(WAIT_LIMIT_MS)
    expect(await test.takeNames()).toEqual(['BUFFERING', 'READY', 'playing'])
  })

  it.each([
    { why: 'still loads', activity: 'starting', limit: 'BUFFERING', running: ['READY', 'playing'] },
    { why: 'is refused the sound', activity: 'paused', limit: 'pause', running: ['play', 'playing'] },
  ] as const)('ends in $limit when a picture does not start because it $why', async ({ activity, limit, running }) => {
    const { listener } = await test.start()
    listener.onActivity(activity)
    await vi.advanceTimersByTimeAsync(1000)
    // Some engines repeat themselves.
    listener.onActivity(activity)
    expect(await test.takeNames()).toEqual([])
    await vi.advanceTimersByTimeAsync(1000)
    expect(await test.takeNames()).toEqual([limit])
    listener.onActivity('running')
    expect(await test.takeNames()).toEqual(running)
  })

  it.each(['replay', 'play'] as const)('ends at the last position, and starts again on %s', async command => {
    const stream = await test.start()
    stream.pause()
    stream.listener.onEnded()
    stream.listener.onInterrupted()
    expect(await test.take()).toMatchObject([{ position: 3600 }, { type: 'ended' }, { type: 'stopped' }])
    player[command]()
    expect(await test.takeNames()).toEqual([...SEEK, 'play', 'playing'])
    expect(stream.progress.position).toBe(0)
  })

  it('waits for play when autoplay is off', async () => {
    player.setAutoplay(false)
    await test.load({ autoplay: true })
    test.engine.getStream().start()
    expect(await test.takeNames()).toEqual(START_SEQUENCE.filter(name => !name.startsWith('play')))
    player.play()
    expect(await test.takeNames()).toEqual(['play', 'playing'])
  })

  it('obeys a pause and a seek that come during the load', async () => {
    await test.load()
    player.pause()
    player.seekTo(90)
    const stream = test.engine.getStream()
    stream.start()
    expect((await test.takeNames()).slice(4)).toEqual(['canPlay', 'pause', 'READY', ...SEEK])
    expect(stream).toMatchObject({ isPaused: true, progress: { position: 90 } })
  })

  it('goes on after a listener has thrown', async () => {
    test.onEvent = () => {
      throw new Error('A faulty listener')
    }
    await test.load()
    test.engine.getStream().start()
    expect(await test.takeNames()).toEqual(START_SEQUENCE)
  })
})

describe('an overtaken load', () => {
  it.each([
    { by: 'a load', act: () => player.load('8', MEDIA), events: ['LOADING'] },
    { by: 'a stop', act: () => player.stop(), events: ['stopped', 'IDLE'] },
    {
      by: 'a stop and a load',
      act: () => [player.stop(), player.load('8', MEDIA)],
      events: ['stopped', 'IDLE', 'LOADING'],
    },
    { by: 'destroying twice', act: () => [player.stop(), player.destroy(), player.destroy()], events: [] },
  ])('is silenced by $by', async ({ act, events }) => {
    await test.load()
    await test.take()
    const old = test.engine.getStream()
    old.start()
    act()
    old.listener.onError(BROKEN)
    old.listener.onActivity('running')
    old.listener.onEnded()
    expect(await test.takeNames()).toEqual(events)
    expect(old.isClosed).toBe(true)
  })

  it('opens no stream and leaves no timer when it is stopped before the service has answered', async () => {
    player.load('7', MEDIA)
    player.stop()
    expect(await test.takeNames()).toEqual(['stopped', 'IDLE'])
    expect(test.engine.streams).toEqual([])
    expect(vi.getTimerCount()).toBe(0)
  })

  it('loses its queued events when a listener starts the next load', async () => {
    await test.load()
    await test.take()
    test.onEvent = ({ type }) => type === 'loadMediaSuccess' && player.load('8', MEDIA)
    test.engine.getStream().start()
    expect(await test.takeNames()).toEqual(['loadMediaSuccess', 'LOADING'])
  })
})

describe('a failure', () => {
  it('fails the load once when it comes before the first frame', async () => {
    await test.load()
    const stream = test.engine.getStream()
    stream.listener.onError(BROKEN)
    stream.listener.onError(BROKEN)
    stream.start()
    const events = await test.take()
    expect(describeEvents(events)).toEqual(['LOADING', 'loadMediaFailed', 'IDLE'])
    expect(events[1]).toMatchObject({ code: '4001', name: 'SOURCE_ERROR' })
  })

  it('is one error after the first frame, and closes the stream', async () => {
    const stream = await test.start()
    stream.listener.onError(BROKEN)
    stream.listener.onError(BROKEN)
    expect(await test.take()).toEqual([
      { type: 'error', ...BROKEN },
      { type: 'stateChanged', newState: 'IDLE' },
    ])
    expect(stream.isClosed).toBe(true)
  })

  it('ends a load and a stall that never finish', async () => {
    await test.load()
    await vi.advanceTimersByTimeAsync(WAIT_LIMIT_MS)
    expect(await test.takeNames()).toEqual(['LOADING', 'loadMediaFailed', 'IDLE'])
    const stream = await test.start()
    stream.listener.onActivity('waiting')
    await vi.advanceTimersByTimeAsync(WAIT_LIMIT_MS)
    expect(await test.take()).toContainEqual({ type: 'error', ...CONNECTION_ERROR })
  })

  it('is thrown by a set-up without partner or address', () => {
    expect(() => player.setup(Number.NaN, { serverUrl: SERVER_URL })).toThrow('partner')
    expect(() => player.setup(1, { serverUrl: '' })).toThrow('address')
  })

  it('ends a load after destroy, until the next set-up', async () => {
    player.destroy()
    await test.load()
    expect(await test.takeNames()).toEqual(['loadMediaFailed'])
    player.setup(1, { serverUrl: SERVER_URL })
    await test.load()
    test.engine.getStream().start()
    expect(await test.takeNames()).toEqual(START_SEQUENCE)
  })
})

describe('time', () => {
  it.each([
    { kind: 'a film', params: MEDIA, clockMs: NOON, start: undefined, time: undefined },
    { kind: 'a channel', params: { ...MEDIA, isChannel: true }, clockMs: NOON, start: undefined, time: NOON + 2000 },
    { kind: 'a start-over', params: START_OVER, clockMs: NOON, start: 0, time: NOON + 2000 },
    { kind: 'a catch-up', params: CATCH_UP, clockMs: NOON, start: 0, time: NOON + 2000 },
    { kind: 'a catch-up without a clock', params: CATCH_UP, clockMs: 1, start: 0, time: undefined },
  ])('of $kind', async ({ params, clockMs, start, time }) => {
    const stream = await test.start(params, { clockMs })
    stream.advance(2, { buffered: [{ start: 0, end: 40 }] })
    expect(stream.media.startPosition).toBe(start)
    expect(await test.take()).toEqual([
      { type: 'timeUpdate', position: 2, bufferPosition: 40, currentProgramTime: time },
      { type: 'loadedTimeRanges', timeRanges: [{ start: 0, end: 40 }] },
    ])
  })

  it('goes on when the clock of a start-over ends with its programme', async () => {
    const stream = await test.start(START_OVER, { clockMs: NOON })
    const clockMs = -9.2e15
    stream.advance(10, { clockMs })
    player.seekTo(60)
    stream.advance(2, { clockMs })
    const updates = (await test.take()).filter(({ type }) => type === 'timeUpdate')
    expect(updates).toMatchObject([{ currentProgramTime: NOON + 10_000 }, { currentProgramTime: NOON + 62_000 }])
  })

  it('has a finite duration that grows, also while paused', async () => {
    await test.load(START_OVER)
    const stream = test.engine.getStream()
    stream.start({ duration: Number.POSITIVE_INFINITY })
    player.pause()
    for (const duration of [100, 100.25, 101]) stream.advance(0, { duration })
    const durations = (await test.take()).flatMap(event => (event.type === 'durationChanged' ? event.duration : []))
    expect(durations).toEqual([0, 100, 101])
  })

  it.each([
    [-5, 0],
    [12.5, 12.5],
    [9999, 3600],
  ])('takes a seek to %d to %d', async (asked, targetPosition) => {
    const stream = await test.start()
    player.seekTo(asked)
    expect((await test.take())[0]).toEqual({ type: 'seeking', targetPosition })
    expect(stream.progress.position).toBe(targetPosition)
  })
})

describe('tracks', () => {
  it('have two-letter languages, unique ids and a way to switch subtitles off', async () => {
    await test.load()
    const stream = test.engine.getStream()
    stream.tracks.audio.push({ isSelected: false }, { isSelected: false, language: 'CES-cz' })
    stream.start()
    expect((await test.take()).find(({ type }) => type === 'tracksAvailable')).toMatchObject({
      audio: ['en', 'de', 'und', 'cs'].map((language, index) => ({ id: `audio:${index}`, language })),
      text: [{ language: 'en' }, { language: 'de' }, { language: 'none', isSelected: true }],
      video: [
        { id: '71,0,DASH_HD', height: 360 },
        { id: '71,1,DASH_HD', isSelected: true, isAdaptive: true },
      ],
    })
  })

  it('report each change once, and ignore unknown ids', async () => {
    await test.start()
    for (const id of ['text:1', 'text:1', 'text:off', 'text:9', '71,0,DASH_HD', 'audio:1']) player.changeTrack(id)
    expect(await test.take()).toMatchObject([
      { type: 'textTrackChanged', language: 'de', isSelected: true },
      { type: 'textTrackChanged', language: 'none' },
      { type: 'videoTrackChanged', height: 360 },
      { type: 'playbackInfoUpdated', audioBitrate: 128_000, videoBitrate: 1e6 },
      { type: 'audioTrackChanged', language: 'de' },
      { type: 'playbackInfoUpdated' },
    ])
  })

  it("start in the set-up's languages, and later in the viewer's last choice, be it in the settings", async () => {
    const trackSelection = { audioLanguage: 'en', textLanguage: 'ger' }
    player.setup(1, { serverUrl: SERVER_URL, trackSelection, readTrackSelection: () => ({ ...trackSelection }) })
    expect((await test.start()).media).toMatchObject({ audioLanguages: ['en'], textLanguages: ['de'] })
    player.changeTrack('audio:1')
    player.changeTrack('text:off')
    expect((await test.start()).media).toMatchObject({ audioLanguages: ['de', 'en'], textLanguages: [] })
    trackSelection.textLanguage = 'en'
    expect((await test.start()).media).toMatchObject({ audioLanguages: ['de', 'en'], textLanguages: ['en'] })
  })
})

it('passes on volume, cap and capabilities, also from before the set-up', async () => {
  player.destroy()
  player.setVolume(0.5)
  test.engine.capabilities = {
    isHardwareHevcSupported: true,
    isSoftwareHevcSupported: true,
    isHardwareDrmSupported: false,
  }
  player.setup(1, { serverUrl: SERVER_URL, abrSettings: { maxVideoBitrate: 4e6 } })
  expect(test.engine).toMatchObject({ volume: 0.5, maxBitrate: 4e6 })
  expect(await test.take()).toEqual([{ type: 'drmInitialized', ...test.engine.capabilities }])
  await test.load({ initialVolume: 0 })
  expect(test.engine.volume).toBe(0)
})
