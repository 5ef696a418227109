import type { Subscription } from 'rxjs'
import type {
  EngineListener,
  EngineMedia,
  EngineProgress,
  EngineStream,
  EngineTracks,
  TrackKind,
} from '../PlayerEngine'

const createTracks = (): EngineTracks => ({
  audio: [
    { isSelected: true, language: 'eng', bitrate: 128_000, channelCount: 2 },
    { isSelected: false, language: 'ger', bitrate: 128_000, channelCount: 2 },
  ],
  text: [
    { isSelected: false, language: 'eng' },
    { isSelected: false, language: 'ger' },
  ],
  video: [
    { isSelected: false, width: 640, height: 360, bitrate: 1e6 },
    { isSelected: true, width: 1280, height: 720, bitrate: 6e6 },
  ],
})

/** A stream of the scripted engine. It obeys commands at once; stalls, errors and the end come through `listener`. */
export class ScriptedStream implements EngineStream {
  tracks = createTracks()
  progress: EngineProgress
  isPaused: boolean

  constructor(
    readonly media: EngineMedia,
    readonly listener: EngineListener,
    private readonly canceller: Subscription,
  ) {
    this.isPaused = !media.autoplay
    this.progress = { position: media.startPosition ?? 0, duration: 3600, buffered: [] }
  }

  get isClosed(): boolean {
    return this.canceller.closed
  }

  /** Shows the first frame. Without arguments the stream is a film of one hour. */
  start(progress: Partial<EngineProgress> = {}): void {
    this.progress = { ...this.progress, ...progress }
    this.listener.onReady(this.tracks, this.progress)
    this.reportActivity()
  }

  /** Moves the playhead and its clock. It sends one time update and takes no time. */
  advance(seconds: number, progress: Partial<EngineProgress> = {}): void {
    this.moveTo(this.progress.position + seconds)
    this.progress = { ...this.progress, ...progress }
    this.listener.onProgress(this.progress)
  }

  play(): void {
    this.isPaused = false
    this.reportActivity()
  }

  pause(): void {
    this.isPaused = true
  }

  seek(position: number): void {
    this.moveTo(position)
    this.listener.onActivity('waiting')
    this.reportActivity()
  }

  selectTrack(kind: TrackKind, index: number | undefined): void {
    const tracks = this.tracks[kind].map((track, place) => ({ ...track, isSelected: place === index }))
    this.tracks = { ...this.tracks, [kind]: tracks }
    this.listener.onTracks(this.tracks)
  }

  private moveTo(position: number): void {
    const { clockMs, position: before } = this.progress
    this.progress = { ...this.progress, position, clockMs: clockMs && clockMs + (position - before) * 1000 }
  }

  private reportActivity(): void {
    this.listener.onActivity(this.isPaused ? 'paused' : 'running')
  }
}
