import type { Subscription } from 'rxjs'
import type { LoadControlBuffers, LowLatencyConfig, StreamerType } from './commands'
import type { DeviceCapabilities, PlaybackError, TimeRange } from './events'

export const PROGRESS_INTERVAL_MS = 250

/** What a network is taken for until its speed is known, in bits per second: enough for a good first picture. */
export const INITIAL_BANDWIDTH = 10e6

export type KeySystem = 'widevine' | 'playready' | 'fairplay' | 'clearkey'

export interface DrmSettings {
  keySystem: KeySystem
  licenseUrl: string
  /** FairPlay's server certificate, in Base64. */
  certificate?: string
}

export interface EngineMedia {
  url: string
  /** The DRM systems that the engine supports, in the service's order; empty for a clear stream. */
  drm: DrmSettings[]
  /** Seconds. Without it a film starts at its beginning and a broadcast at the live edge. */
  startPosition?: number
  autoplay: boolean
  /** Two-letter codes, best first. */
  audioLanguages: string[]
  /** Two-letter codes, best first; empty for no subtitles. */
  textLanguages: string[]
  buffers: LoadControlBuffers
  live: LowLatencyConfig
}

export interface EngineTrack {
  isSelected: boolean
  label?: string
  language?: string
  bitrate?: number
  channelCount?: number
  width?: number
  height?: number
}

export type TrackKind = 'audio' | 'text' | 'video'
export type EngineTracks = Record<TrackKind, EngineTrack[]>

/** Seconds from the earliest position that can be played. */
export interface EngineProgress {
  position: number
  /** The latest position that can be played; it grows during a start-over. */
  duration: number
  buffered: TimeRange[]
  /** The stream's wall clock at the frame on screen, in milliseconds since the epoch; anything where it has none. */
  clockMs?: number
}

/**
 * "waiting" is for data or for a seek, also while paused; "starting" for the first picture after `play`, where the engine
 * can't tell why it isn't there yet, but would say "paused" if the system had refused it.
 */
export type EngineActivity = 'running' | 'waiting' | 'starting' | 'paused'

/** An engine may repeat itself: the adapter passes on only what has changed. */
export interface EngineListener {
  /** The first frame can be shown. Only `onError` counts before it. */
  onReady(tracks: EngineTracks, progress: EngineProgress): void
  /** Due after `onReady`, after every change, and after `play` and `seek` even if nothing has changed. */
  onActivity(activity: EngineActivity): void
  onProgress(progress: EngineProgress): void
  onTracks(tracks: EngineTracks): void
  /** The system has paused, as when headphones are unplugged. */
  onInterrupted(): void
  onEnded(): void
  /** Playback can't go on. */
  onError(error: PlaybackError): void
}

export interface EngineStream {
  play(): void
  pause(): void
  seek(position: number): void
  /** By its place in the reported list. Text without an index switches subtitles off. */
  selectTrack(kind: TrackKind, index: number | undefined): void
}

/** Plays one address at a time, and knows nothing of assets, the service or the order of events. */
export interface PlayerEngine {
  readonly streamerType: StreamerType
  readonly keySystems: readonly KeySystem[]
  /** A stream will be opened soon. */
  prepare?(): void
  /** Plays until the canceller is unsubscribed. The listener isn't called before this returns. */
  open(media: EngineMedia, listener: EngineListener, canceller: Subscription): EngineStream
  /** Holds for later streams too, like the cap. */
  setVolume(volume: number): void
  /** 0 lifts the cap. */
  setMaxBitrate(bitrate: number): void
  /** Undefined where the system doesn't tell. */
  readCapabilities(): Promise<DeviceCapabilities | undefined>
  destroy?(): void
}
