/** The player's commands and their arguments. Times are seconds unless named otherwise, bitrates bits per second. */

import type { RevudaClient } from '../../../service-client'

/** Gives a client that renews its session, or nothing once another viewer has signed in. */
export type GetRenewingClient = () => RevudaClient | undefined

export type StreamerType = 'mpegdash' | 'applehttp' | 'multicast'

export interface OttAnalyticsConfig {
  partnerId: number
  /** The service's address followed by "/api_v3/". */
  baseUrl: string
  zs?: string
  /** Seconds between two hits. */
  timerInterval: number
  /** Channels send hits only when this is set. */
  experimentalLiveMediaHit?: boolean
  /** The programme that is on the air, when a channel plays. */
  epgId?: number | string
  disableMediaMark?: boolean
  disableMediaHit?: boolean
}

export interface PlayerPlugins {
  ottAnalytics?: OttAnalyticsConfig
  /** Accepted and not used. */
  youbora?: object
  /** Accepted and not used. */
  broadpeak?: object
}

export interface LoadControlBuffers {
  minPlayerBufferMs?: number
  maxPlayerBufferMs?: number
  minBufferAfterInteractionMs?: number
  minBufferAfterReBufferMs?: number
  backBufferDurationMs?: number
}

export interface LowLatencyConfig {
  targetOffsetMs?: number
  minPlaybackSpeed?: number
  maxPlaybackSpeed?: number
}

export interface TrackSelection {
  audioLanguage?: string | undefined
  /** "" switches subtitles off. */
  textLanguage?: string | undefined
  audioMode?: 'SELECTION'
  textMode?: 'SELECTION'
}

export interface SetupOptions {
  serverUrl: string
  zs?: string
  /** Called with every load. The result takes over when the load's token has expired. */
  watchSession?: () => GetRenewingClient
  /** Called with every load, for languages that the viewer has changed since the set-up. */
  readTrackSelection?: () => TrackSelection
  autoplay?: boolean
  plugins?: PlayerPlugins
  trackSelection?: TrackSelection
  lowLatencyConfig?: LowLatencyConfig
  loadControlBuffers?: LoadControlBuffers
  abrSettings?: { maxVideoBitrate?: number }
  /** Accepted and not used, like the two that follow. */
  preload?: boolean
  warmupUrls?: string[]
  multicastSettings?: object
}

/** What the application says about one load. */
export interface PlayerParams {
  assetType: 'media' | 'epg' | 'recording'
  assetReferenceType: 'media' | 'epg_internal' | 'npvr'
  playbackContextType: 'playback' | 'start_over' | 'catchup'
  /** Set for a channel. Its asset type is that of a film, and no stream tells the two apart. */
  isChannel?: boolean
  /** The same stream has just broken off: it is opened at its known address, and the service isn't asked. */
  keepsAddress?: boolean
  /** Name of the media file type to prefer. */
  format?: string
  protocol?: 'https' | 'all'
  streamerType?: StreamerType
  plugins?: PlayerPlugins
  initialVolume?: number
  startPosition?: number
  /** Multicast loads only. */
  adapterData?: { codec: string; quality: string; drm: boolean }
}

export interface LoadOptions extends PlayerParams {
  zs?: string
  urlType?: 'DIRECT'
  autoplay?: boolean
}

export interface PlayerCommands {
  /** Comes before any load. Throws when the partner or the service's address is missing. */
  setup(partnerId: number, options: SetupOptions): void
  /** Replaces what plays. */
  load(assetId: string, options: LoadOptions): void
  play(): void
  pause(): void
  /** Plays from position 0. */
  replay(): void
  stop(): void
  seekTo(position: number): void
  /** From 0 to 1. */
  setVolume(volume: number): void
  /** Hides the picture only; the sound goes on. */
  setPlayerVisibility(isVisible: boolean): void
  /** Pixels; -1 in all four fills the screen. */
  setFrame(width: number, height: number, x: number, y: number): void
  changeTrack(trackId: string): void
  setAutoplay(autoplay: boolean): void
  /** 0 lifts the cap. */
  setMaxBitrate(bitrate: number): void
  setKeepAwake(keepAwake: boolean): void
  destroy(): void
}
