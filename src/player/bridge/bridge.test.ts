import { runInAction } from 'mobx'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { getEnvironmentIdFromConfig } from '@/environment/environment'
import { logger } from '@/logging/logger'
import { performanceMeasurementTool } from '@/logging/performanceMeasurementTool'
import { localStorage } from '@/platform/localStorage'
import { RevudaPlayerEvents, replacePlayerEngine } from '@/platform/player/bindings'
import { type PlayerEventPayload, TPlayerEvent } from '@/platform/player/events'
import { surface } from '@/platform/player/surface'
import { MEDIA } from '@/platform/player/testing/playerParams'
import { ScriptedEngine } from '@/platform/player/testing/ScriptedEngine'
import { wireContext, wireSource } from '@/platform/player/testing/scriptPlayer'
import { runState } from '@/stores/runState'
import { nativePlayerDestroy, nativePlayerInit } from '../nativePlayerLifecycle'
import { playerStore } from '../PlayerStore'
import {
  loadMedia,
  seekTo,
  setKeepAwake,
  setNativePlayerFrame,
  setNativePlayerFrameMatchParent,
  setVolume,
} from './nativeCommands'
import { nativePlayerEventJSONParser } from './nativePlayerEventJSONParser'
import { playerNative } from './playerNative'
import { relayPlayerEvents } from './relayPlayerEvents'

let engine: ScriptedEngine
const fetch = vi.fn(async (_url: string, _init: RequestInit) =>
  Response.json({ result: wireContext({ sources: [wireSource()] }) }),
)
const setStore = (fields: Partial<typeof playerStore>) => runInAction(() => Object.assign(playerStore, fields))
const readLog = () =>
  logger
    .getLogs()
    .splice(0)
    .map(({ message }) => message)

beforeEach(() => {
  engine = new ScriptedEngine()
  replacePlayerEngine(engine)
  vi.stubGlobal('fetch', fetch)
  vi.spyOn(console, 'log').mockReturnValue()
  logger.setCategoriesFilter({ mode: 'all' })
  readLog()
  localStorage.init()
  runState.environmentId = getEnvironmentIdFromConfig()
  nativePlayerInit()
})

afterEach(() => {
  nativePlayerDestroy()
  vi.unstubAllGlobals()
})

describe('the bridge', () => {
  it('leaves one handler and the stored volume after a second set-up', () => {
    const other = vi.fn()
    playerNative.eventEmitter.addListener(TPlayerEvent, other)
    setVolume(0.25)
    engine.volume = 1
    nativePlayerInit()
    playerNative.eventEmitter.emit(TPlayerEvent, '{"type":"stateChanged","newState":"READY"}')
    expect(readLog()).toEqual(['New state: READY'])
    expect(other).not.toHaveBeenCalled()
    expect(engine.volume).toBe(0.25)
  })

  it('loads by the id as text, and gets the events as JSON text on Android', async () => {
    const payloads: PlayerEventPayload[] = []
    playerNative.eventEmitter.addListener(TPlayerEvent, payload => payloads.push(payload))
    setStore({ tracksLoaded: true })
    const stopMeasuring = performanceMeasurementTool.init()
    performanceMeasurementTool.emmit({ type: 'playerLoading', phase: 4, position: 'start' })
    loadMedia(123, 'token', MEDIA)
    stopMeasuring()
    expect(playerStore.tracksLoaded).toBe(false)
    expect(readLog()).toEqual([expect.stringMatching(/^Phase => 4 : time - [\d.]+ sec$/)])

    const stream = await vi.waitFor(() => engine.getStream())
    stream.start()
    await expect.poll(() => payloads).toContain('{"type":"playing"}')
    const body = JSON.parse(String(fetch.mock.calls[0]?.[1].body))
    expect(body).toMatchObject({ assetId: '123', zs: 'token', contextDataParams: { urlType: 'DIRECT' } })

    seekTo(10)
    setStore({ disableActions: true })
    seekTo(20)
    expect(stream.progress.position).toBe(10)
  })

  it('keeps the screen on only for the player screen', async () => {
    const release = vi.fn()
    const request = vi.fn(async () => ({ release }))
    vi.stubGlobal('navigator', { wakeLock: { request } })
    setStore({ maxiActive: true })
    setKeepAwake(true)
    expect(request).not.toHaveBeenCalled()
    setStore({ maxiActive: false })
    setKeepAwake(true)
    setStore({ maxiActive: true })
    setKeepAwake(false)
    await vi.waitFor(() => expect(release).toHaveBeenCalledOnce())
  })

  it.each([
    { maxiActive: true, top: 56 },
    { maxiActive: false, top: 0 },
  ])('places the picture at $top when maxiActive is $maxiActive', ({ maxiActive, top }) => {
    setStore({ maxiActive })
    setNativePlayerFrame(390, 219.4, 56)
    expect(surface.frame).toEqual({ left: 0, top, width: 390, height: 219 })
    expect([playerStore.maxiPlayerWidth, playerStore.maxiPlayerHeight, playerStore.maxiPlayerYOffset]).toEqual([
      390, 219.4, 56,
    ])
    setNativePlayerFrameMatchParent()
    expect(surface.frame).toBeUndefined()
  })

  it('relays the named events of iOS while it is asked to, except the bitrate', () => {
    const listener = vi.fn()
    RevudaPlayerEvents.addListener(TPlayerEvent, listener)
    const stopRelay = relayPlayerEvents()
    RevudaPlayerEvents.emit('seeking', { targetPosition: 5 })
    RevudaPlayerEvents.emit('playbackInfoUpdated', { videoBitrate: 1 })
    stopRelay()
    RevudaPlayerEvents.emit('playing', {})
    expect(listener.mock.calls).toEqual([[{ type: 'seeking', targetPosition: 5 }]])
  })

  it.each<[PlayerEventPayload, unknown]>([
    ['{"type":"play"}', { type: 'play' }],
    [{ type: 'play' }, { type: 'play' }],
    ['not JSON', undefined],
    ['null', undefined],
  ])('decodes the payload %j', (payload, event) => {
    expect(nativePlayerEventJSONParser(payload)).toEqual(event)
  })
})
