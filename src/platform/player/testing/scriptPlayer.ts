import { afterEach, beforeEach, vi } from 'vitest'
import { PlayerAdapter } from '../adapter/PlayerAdapter'
import type { LoadOptions } from '../commands'
import type { PlayerEvent } from '../events'
import type { EngineProgress } from '../PlayerEngine'
import { describeEvents } from './describeEvents'
import { MEDIA } from './playerParams'
import { ScriptedEngine } from './ScriptedEngine'

export const SERVER_URL = 'https://service.example'
export const TOKEN = 'token-of-the-load'

export const wireSource = (fields: object = {}) => ({
  objectType: 'RevudaPlaybackSource',
  id: 71,
  type: 'DASH_HD',
  format: 'mpegdash',
  url: 'https://cdn.example/film.mpd',
  ...fields,
})

export const wireContext = (fields: object) => ({ objectType: 'RevudaPlaybackContext', ...fields })

/** An adapter with a scripted engine, a scripted service and fake timers. */
class ScriptedPlayer {
  readonly engine = new ScriptedEngine()
  readonly events: PlayerEvent[] = []
  readonly requests: { url: string; body: Record<string, unknown> }[] = []
  readonly player = new PlayerAdapter(
    () => this.engine,
    event => {
      this.events.push(event)
      this.onEvent?.(event)
    },
  )
  onEvent: ((event: PlayerEvent) => void) | undefined
  answer: (url: string) => unknown = url => (url.includes('bookmark') ? true : wireContext({ sources: [wireSource()] }))

  readonly fetch = async (url: string, { body }: RequestInit) => {
    this.requests.push({ url, body: JSON.parse(String(body)) })
    const text = JSON.stringify({ result: await this.answer(url) })
    // Not a Response: reading one takes real time, which fake timers don't wait for.
    return { status: 200, text: async () => text }
  }

  /** Lets replies and events arrive. */
  async settle(): Promise<void> {
    await vi.advanceTimersByTimeAsync(5)
  }

  /** The events since the last call. */
  async take(): Promise<PlayerEvent[]> {
    await this.settle()
    return this.events.splice(0)
  }

  async takeNames(): Promise<string[]> {
    return describeEvents(await this.take())
  }

  async load(options: Partial<LoadOptions> = {}): Promise<void> {
    this.player.load('7', { ...MEDIA, zs: TOKEN, ...options })
    await this.settle()
  }

  /** Loads and plays, and forgets the events of that. */
  async start(options: Partial<LoadOptions> = {}, progress: Partial<EngineProgress> = {}) {
    await this.load(options)
    const stream = this.engine.getStream()
    stream.start(progress)
    await this.take()
    return stream
  }
}

/** Gives each test of the file a new player that is set up. */
export const scriptPlayer = (onCreated: (scripted: ScriptedPlayer) => void): void => {
  beforeEach(() => {
    vi.useFakeTimers()
    const scripted = new ScriptedPlayer()
    vi.stubGlobal('fetch', scripted.fetch)
    scripted.player.setup(3001, { serverUrl: SERVER_URL, zs: 'token-of-the-setup' })
    onCreated(scripted)
  })
  afterEach(() => {
    vi.useRealTimers()
    vi.unstubAllGlobals()
  })
}

export type { ScriptedPlayer }
