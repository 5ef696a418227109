// @vitest-environment jsdom
import { Subscription } from 'rxjs'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { CONNECTION_ERROR } from '../events'
import { type EngineListener, type EngineMedia, PROGRESS_INTERVAL_MS } from '../PlayerEngine'
import { ShakaStream, WAKE_UP_LIMIT_MS } from './ShakaStream'
import type { ShakaPlayer } from './shakaTypes'

const MEDIA: EngineMedia = {
  url: '',
  drm: [],
  autoplay: true,
  audioLanguages: [],
  textLanguages: [],
  buffers: {},
  live: {},
}
const HOUR = 3600

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

/** A running channel. Its window and the element's state are the test's to change. */
const startChannel = async () => {
  const video = Object.assign(document.createElement('video'), { play: async () => {}, pause: () => {} })
  const state: { readyState: number; paused: boolean } = { readyState: video.HAVE_ENOUGH_DATA, paused: false }
  for (const name of ['readyState', 'paused'] as const) Object.defineProperty(video, name, { get: () => state[name] })
  const window = { start: 0, end: HOUR }
  const player = Object.assign(new EventTarget(), {
    configure: () => true,
    load: async () => {},
    seekRange: () => ({ ...window }),
    getBufferedInfo: () => ({ total: [] }),
    getPlayheadTimeAsDate: () => new Date(),
    isLive: () => true,
    getVariantTracks: () => [],
    getVideoTracks: () => [],
    getAudioTracks: () => [],
    getTextTracks: () => [],
  })
  const onError = vi.fn()
  const ignore = () => {}
  const listener: EngineListener = {
    onReady: ignore,
    onActivity: ignore,
    onProgress: ignore,
    onTracks: ignore,
    onInterrupted: ignore,
    onEnded: ignore,
    onError,
  }
  const canceller = new Subscription()
  const stream = new ShakaStream(video, MEDIA, listener, canceller)
  await stream.load(player as unknown as ShakaPlayer)
  await vi.advanceTimersByTimeAsync(PROGRESS_INTERVAL_MS)
  return { state, window, stream, canceller, onError }
}

type Channel = Awaited<ReturnType<typeof startChannel>>

it.each<{ what: string; hours: number; act?: (channel: Channel) => void; errors: object[] }>([
  { what: 'that stands still after a long sleep has died', hours: 8, errors: [CONNECTION_ERROR] },
  { what: 'that stands still within its window goes on waiting', hours: 0.5, errors: [] },
  {
    what: 'that runs again after a long sleep plays on',
    hours: 8,
    act: ({ state }) => Object.assign(state, { readyState: HTMLMediaElement.HAVE_ENOUGH_DATA }),
    errors: [],
  },
  { what: 'that was paused during a long sleep stays so', hours: 8, act: ({ stream }) => stream.pause(), errors: [] },
  { what: 'that was left after a long sleep is silent', hours: 8, act: c => c.canceller.unsubscribe(), errors: [] },
])('a channel $what', async ({ hours, act, errors }) => {
  const channel = await startChannel()
  const { state, window, onError } = channel
  Object.assign(window, { start: hours * HOUR, end: (hours + 1) * HOUR })
  state.readyState = HTMLMediaElement.HAVE_METADATA
  await vi.advanceTimersByTimeAsync(PROGRESS_INTERVAL_MS)
  expect(onError).not.toHaveBeenCalled()
  act?.(channel)
  await vi.advanceTimersByTimeAsync(WAKE_UP_LIMIT_MS)
  expect(onError.mock.calls.flat()).toEqual(errors)
})
