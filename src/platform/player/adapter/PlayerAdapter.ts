import { PixelRatio } from 'react-native'
import { type Observable, of, tap } from 'rxjs'
import { logger } from '@/logging/logger'
import { clamp } from '@/utils/numbers'
import type { LoadOptions, PlayerCommands, SetupOptions } from '../commands'
import type { PlayerEvent } from '../events'
import type { PlayerEngine } from '../PlayerEngine'
import { surface } from '../surface'
import { setWakeLock } from '../wakeLock'
import { BookmarkSender } from './BookmarkSender'
import { EventQueue } from './EventQueue'
import { LanguagePreferences } from './LanguagePreferences'
import { Playback, type PlaybackRequest } from './Playback'
import { type Resolution, resolveSource } from './resolveSource'
import { type CallService, createServiceCaller } from './serviceClient'
import { ViewingReporter } from './ViewingReporter'

interface Setup {
  engine: PlayerEngine
  partnerId: number
  options: SetupOptions
  languages: LanguagePreferences
}

/** The player's commands over any engine. It keeps what outlasts a load; `Playback` keeps the rest. */
export class PlayerAdapter implements PlayerCommands {
  private readonly events: EventQueue
  private readonly bookmarks = new BookmarkSender()
  private current: Setup | undefined
  private playback: Playback | undefined
  /** Where the latest load plays. */
  private address: { stream: string; resolution: Resolution } | undefined
  private autoplay = true
  private volume = 1
  private maxBitrate = 0

  constructor(
    private readonly createEngine: () => PlayerEngine,
    deliver: (event: PlayerEvent) => void,
  ) {
    this.events = new EventQueue(deliver)
  }

  setup(partnerId: number, options: SetupOptions): void {
    if (!Number.isFinite(partnerId)) throw new Error('The player needs a partner id')
    if (!options.serverUrl) throw new Error("The player needs the service's address")
    const engine = this.current?.engine ?? this.createEngine()
    const setup = { engine, partnerId, options, languages: new LanguagePreferences(options.trackSelection) }
    this.current = setup
    this.autoplay = options.autoplay ?? this.autoplay
    this.setVolume(this.volume)
    this.setMaxBitrate(options.abrSettings?.maxVideoBitrate ?? this.maxBitrate)
    engine.readCapabilities().then(capabilities => {
      if (capabilities && this.current === setup) this.events.push({ type: 'drmInitialized', ...capabilities })
    }, logger.error)
  }

  load(assetId: string, options: LoadOptions): void {
    this.closePlayback()
    const emit = this.events.beginLoad()
    if (!this.current) {
      emit({ type: 'loadMediaFailed', code: 'NotSetUp', name: 'PlayerError' })
      return
    }
    if (options.initialVolume !== undefined) this.setVolume(options.initialVolume)
    this.playback = new Playback(this.describeLoad(assetId, options, this.current), emit)
    this.current.engine.prepare?.()
  }

  play(): void {
    this.playback?.play()
  }

  pause(): void {
    this.playback?.pause()
  }

  replay(): void {
    this.playback?.seekTo(0)
    this.playback?.play()
  }

  stop(): void {
    this.closePlayback()
    this.events.push({ type: 'stopped' })
    this.events.push({ type: 'stateChanged', newState: 'IDLE' })
  }

  seekTo(position: number): void {
    this.playback?.seekTo(position)
  }

  changeTrack(trackId: string): void {
    const choice = this.playback?.changeTrack(trackId)
    if (choice) this.current?.languages.remember(choice)
  }

  setVolume(volume: number): void {
    if (Number.isNaN(volume)) return
    this.volume = clamp(volume, 0, 1)
    this.current?.engine.setVolume(this.volume)
  }

  setMaxBitrate(bitrate: number): void {
    this.maxBitrate = Number.isFinite(bitrate) && bitrate > 0 ? bitrate : 0
    this.current?.engine.setMaxBitrate(this.maxBitrate)
  }

  setAutoplay(autoplay: boolean): void {
    this.autoplay = autoplay
  }

  setPlayerVisibility(isVisible: boolean): void {
    surface.setVisible(isVisible)
  }

  setFrame(width: number, height: number, x: number, y: number): void {
    const ratio = PixelRatio.get()
    const frame = { left: x / ratio, top: y / ratio, width: width / ratio, height: height / ratio }
    surface.place(width < 0 || height < 0 ? undefined : frame)
  }

  setKeepAwake(keepAwake: boolean): void {
    setWakeLock(keepAwake)
  }

  destroy(): void {
    this.closePlayback()
    this.events.clear()
    setWakeLock(false)
    this.current?.engine.destroy?.()
    this.current = undefined
  }

  private closePlayback(): void {
    this.playback?.close()
    this.playback = undefined
    this.events.dropLoad()
  }

  private findAddress(
    callService: CallService,
    assetId: string,
    load: LoadOptions,
    engine: PlayerEngine,
  ): Observable<Resolution> {
    const stream = [assetId, load.assetType, load.playbackContextType, load.format].join()
    if (load.keepsAddress && this.address?.stream === stream) return of(this.address.resolution)
    this.address = undefined
    return resolveSource(callService, assetId, load, engine).pipe(
      tap(resolution => {
        this.address = { stream, resolution }
      }),
    )
  }

  private describeLoad(assetId: string, load: LoadOptions, setup: Setup): PlaybackRequest {
    const { engine, partnerId, options, languages } = setup
    const { assetType, playbackContextType, startPosition } = load
    const zs = load.zs ?? options.zs
    const getRenewingClient = options.watchSession?.()
    if (options.readTrackSelection) languages.follow(options.readTrackSelection())
    const callService = createServiceCaller({ endpointUrl: options.serverUrl, partnerId, zs, getRenewingClient })
    const setupAnalytics = options.plugins?.ottAnalytics
    const analytics = load.plugins?.ottAnalytics ?? (setupAnalytics && { ...setupAnalytics, zs })
    return {
      engine,
      load,
      // A failed load is what makes the application fall back to unicast at once.
      resolution:
        load.streamerType === 'multicast' && engine.streamerType !== 'multicast'
          ? of({ failure: { code: 'MulticastNotSupported', name: 'SourceError' } })
          : this.findAddress(callService, assetId, load, engine),
      media: {
        // A programme or a recording that is still on the air would start at the live edge.
        startPosition: startPosition ?? (playbackContextType === 'playback' && assetType === 'media' ? undefined : 0),
        autoplay: this.autoplay && load.autoplay !== false,
        audioLanguages: languages.audioLanguages,
        textLanguages: languages.textLanguages,
        buffers: options.loadControlBuffers ?? {},
        live: options.lowLatencyConfig ?? {},
      },
      createReporter: ({ fileId }, playhead) =>
        analytics &&
        new ViewingReporter(
          analytics,
          { id: assetId, type: assetType, fileId },
          playhead,
          this.bookmarks,
          getRenewingClient,
        ),
    }
  }
}
