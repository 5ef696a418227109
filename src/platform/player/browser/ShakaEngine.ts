import type { Subscription } from 'rxjs'
import { logger } from '@/logging/logger'
import { noop } from '@/utils/noop'
import { CONNECTION_ERROR, type DeviceCapabilities } from '../events'
import type { EngineListener, EngineMedia, EngineStream, PlayerEngine } from '../PlayerEngine'
import { createAbrManager } from './createAbrManager'
import { ShakaStream } from './ShakaStream'
import { SHAKA_CONFIGURATION } from './shakaConfiguration'
import { toPlaybackError } from './shakaErrors'
import { applyMaxBitrate } from './shakaTracks'
import type { ShakaPlayer } from './shakaTypes'
import { getVideoElement } from './videoElement'

/** The library is evaluated in one long task, which would hold up the screen that a start opens. */
const REST_MS = 3000

const HEVC_SAMPLE = {
  contentType: 'video/mp4; codecs="hvc1.1.6.L123.B0"',
  width: 1920,
  height: 1080,
  bitrate: 6e6,
  framerate: 25,
}

/** The player of the engine before must let go of the video element before the next one takes it. */
let released: Promise<unknown> = Promise.resolve()

const createPlayer = async (video: HTMLVideoElement): Promise<ShakaPlayer> => {
  const { default: shaka } = await import('shaka-player/dist/shaka-player.dash-es2021')
  await released
  shaka.polyfill.installAll()
  const player = new shaka.Player()
  player.configure({ ...SHAKA_CONFIGURATION, abrFactory: () => createAbrManager(shaka) })
  await player.attach(video)
  return player
}

/** Plays DASH in the browser, with one Shaka player for all streams. */
export class ShakaEngine implements PlayerEngine {
  readonly streamerType = 'mpegdash'
  readonly keySystems = ['widevine', 'playready', 'clearkey'] as const
  private readonly video = getVideoElement()
  private readonly restTimer = setTimeout(() => this.prepareWhenIdle(), REST_MS)
  private idleCallback: number | undefined
  private loading: Promise<ShakaPlayer | undefined> | undefined
  /** The player while it has a stream. */
  private active: ShakaPlayer | undefined
  private maxBitrate = 0

  prepare(): void {
    this.loading ??= createPlayer(this.video).catch(error => {
      logger.error(error)
      // The next load fetches the library again.
      this.loading = undefined
      return undefined
    })
  }

  open(media: EngineMedia, listener: EngineListener, canceller: Subscription): EngineStream {
    const stream = new ShakaStream(this.video, media, listener, canceller)
    this.start(stream, listener, canceller).catch(error => {
      // A load that is overtaken rejects too.
      if (!canceller.closed) listener.onError(toPlaybackError(error))
    })
    return stream
  }

  setVolume(volume: number): void {
    // Not `muted`: that belongs to the autoplay policy.
    this.video.volume = volume
  }

  setMaxBitrate(bitrate: number): void {
    this.maxBitrate = bitrate
    if (this.active) applyMaxBitrate(this.active, bitrate)
  }

  async readCapabilities(): Promise<DeviceCapabilities> {
    const hevc = await navigator.mediaCapabilities?.decodingInfo({ type: 'media-source', video: HEVC_SAMPLE })
    return {
      isHardwareHevcSupported: hevc?.powerEfficient ?? false,
      isSoftwareHevcSupported: hevc?.supported ?? false,
      // Asking for it can open a permission prompt.
      isHardwareDrmSupported: false,
    }
  }

  destroy(): void {
    clearTimeout(this.restTimer)
    if (this.idleCallback !== undefined) cancelIdleCallback(this.idleCallback)
    if (this.loading) released = this.loading.then(player => player?.destroy()).catch(logger.error)
  }

  private prepareWhenIdle(): void {
    this.idleCallback = globalThis.requestIdleCallback?.(() => this.prepare())
  }

  private async start(stream: ShakaStream, listener: EngineListener, canceller: Subscription): Promise<void> {
    this.prepare()
    const player = await this.loading
    if (canceller.closed) return
    if (!player) return listener.onError(CONNECTION_ERROR)

    this.active = player
    canceller.add(() => {
      this.active = undefined
      this.video.pause()
      // The next load overtakes this, which rejects it.
      player.unload().catch(noop)
    })
    applyMaxBitrate(player, this.maxBitrate)
    await stream.load(player)
  }
}
