import { type Observable, Subscription } from 'rxjs'
import { logger } from '@/logging/logger'
import type { LoadOptions } from '../commands'
import { CONNECTION_ERROR, type LoadFailure, type PlaybackError, type PlayerEvent, type PlayerState } from '../events'
import type {
  EngineActivity,
  EngineListener,
  EngineMedia,
  EngineProgress,
  EngineStream,
  EngineTracks,
  PlayerEngine,
} from '../PlayerEngine'
import type { Resolution, Source } from './resolveSource'
import { Timeline } from './Timeline'
import { type TrackChoice, TrackList } from './TrackList'
import type { Playhead, ViewingReporter } from './ViewingReporter'

/** A load or a stall that takes longer has failed. */
export const WAIT_LIMIT_MS = 25_000
/** A loaded stream that doesn't start by then waits for data, or has been refused the sound, as during a phone call. */
const START_LIMIT_MS = 2000

export interface PlaybackRequest {
  engine: PlayerEngine
  load: Pick<LoadOptions, 'assetType' | 'isChannel'>
  resolution: Observable<Resolution>
  media: Omit<EngineMedia, 'url' | 'drm'>
  createReporter(source: Source, playhead: Playhead): ViewingReporter | undefined
}

/** One load, from the service call to its end. It turns what the engine does into events, in their order. */
export class Playback implements EngineListener {
  /** Ends everything that the load has started: the request, the stream and the timers. */
  private readonly canceller = new Subscription()
  private readonly timeline: Timeline
  private phase: 'loading' | 'loaded' | 'ended' | 'closed' = 'loading'
  private state: PlayerState = 'IDLE'
  private activity: EngineActivity = 'paused'
  private hasBrokenOff = false
  private wantsToPlay: boolean
  /** "playing" has been sent since the last start, pause, seek or stall. */
  private isRunning = false
  private pendingSeek: number | undefined
  private waitTimer: ReturnType<typeof setTimeout> | undefined
  private startTimer: ReturnType<typeof setTimeout> | undefined
  private stream: EngineStream | undefined
  private tracks: TrackList | undefined
  private reporter: ViewingReporter | undefined

  constructor(
    private readonly request: PlaybackRequest,
    private readonly emit: (event: PlayerEvent) => void,
  ) {
    this.timeline = new Timeline(request.load, emit)
    this.wantsToPlay = request.media.autoplay
    this.canceller.add(() => {
      this.phase = 'closed'
      clearTimeout(this.waitTimer)
      clearTimeout(this.startTimer)
      this.reporter?.stopped(this.hasBrokenOff)
    })
    this.setState('LOADING')
    this.canceller.add(
      request.resolution.subscribe(result =>
        'source' in result ? this.open(result.source) : this.failLoad(result.failure),
      ),
    )
  }

  close(): void {
    this.canceller.unsubscribe()
  }

  play(): void {
    if (this.phase === 'ended') this.seekTo(0)
    if (this.phase === 'closed' || this.wantsToPlay) return
    this.wantsToPlay = true
    if (this.phase === 'loaded') this.emit({ type: 'play' })
    this.stream?.play()
  }

  pause(): void {
    if (this.phase === 'closed' || !this.wantsToPlay) return
    this.wantsToPlay = false
    this.isRunning = false
    if (this.phase === 'loaded') this.emit({ type: 'pause' })
    this.reporter?.paused()
    this.stream?.pause()
  }

  /** After the end, a seek plays on from its target. */
  seekTo(position: number): void {
    if (this.phase === 'closed' || Number.isNaN(position)) return
    if (this.phase === 'loading') {
      this.pendingSeek = position
      return
    }
    const hadEnded = this.phase === 'ended'
    this.phase = 'loaded'
    this.isRunning = false
    const targetPosition = this.timeline.moveTo(position)
    this.emit({ type: 'seeking', targetPosition })
    this.stream?.seek(targetPosition)
    this.reporter?.moved()
    if (hadEnded) this.play()
  }

  /** Returns the track, or undefined if this load has none with the id. */
  changeTrack(trackId: string): TrackChoice | undefined {
    if (this.phase === 'loading' || this.phase === 'closed') return undefined
    const choice = this.tracks?.find(trackId)
    if (choice) this.stream?.selectTrack(choice.kind, choice.index)
    return choice
  }

  onReady(tracks: EngineTracks, progress: EngineProgress): void {
    if (this.phase !== 'loading') return
    this.phase = 'loaded'
    this.emit({ type: 'loadMediaSuccess' })
    this.tracks?.update(tracks)
    this.timeline.update(progress)
    this.emit({ type: 'canPlay' })
    if (this.wantsToPlay) this.emit({ type: 'play' })
    else if (this.request.media.autoplay) this.emit({ type: 'pause' })
    this.setState('READY')
    this.tracks?.reportBitrates()
    if (this.pendingSeek !== undefined) this.seekTo(this.pendingSeek)
  }

  onActivity(activity: EngineActivity): void {
    if (this.phase !== 'loaded') return
    this.activity = activity
    if (activity !== 'starting') this.setState(activity === 'waiting' ? 'BUFFERING' : 'READY')
    this.limitStart((activity === 'paused' || activity === 'starting') && this.wantsToPlay)
    if (activity !== 'running') this.isRunning = false
    if (activity !== 'running' || this.isRunning) return
    // The system has resumed, as a headset's button does.
    if (!this.wantsToPlay) this.emit({ type: 'play' })
    this.wantsToPlay = true
    this.isRunning = true
    this.emit({ type: 'playing' })
    this.reporter?.played()
  }

  onProgress(progress: EngineProgress): void {
    if (this.phase !== 'loaded') return
    this.timeline.update(progress, this.isRunning)
    if (this.isRunning) this.timeline.report()
  }

  onTracks(tracks: EngineTracks): void {
    if (this.phase === 'loaded' || this.phase === 'ended') this.tracks?.update(tracks)
  }

  onInterrupted(): void {
    if (this.phase === 'loaded') this.pause()
  }

  onEnded(): void {
    if (this.phase !== 'loaded') return
    this.phase = 'ended'
    this.wantsToPlay = false
    this.isRunning = false
    // The application moves on to the next programme by the position, so it gets the very last one.
    this.timeline.moveTo(this.timeline.duration)
    this.timeline.report()
    this.setState('READY')
    this.emit({ type: 'ended' })
    this.emit({ type: 'stopped' })
    this.reporter?.finished()
  }

  onError(error: PlaybackError): void {
    if (this.phase === 'loading') this.failLoad({ code: error.errorCode, name: error.errorType })
    else if (this.phase === 'loaded') this.fail({ type: 'error', ...error })
  }

  private open(source: Source): void {
    const { engine, media, createReporter } = this.request
    this.tracks = new TrackList(source, this.emit)
    this.reporter = createReporter(source, this.timeline)
    const { url, drm } = source
    try {
      this.stream = engine.open({ ...media, url, drm, autoplay: this.wantsToPlay }, this, this.canceller)
    } catch (error) {
      logger.error(error)
      this.failLoad({ code: 'EngineFailed', name: 'PlayerError' })
    }
  }

  /** The browser's engine repeats its activity four times a second, which must not start the time anew. */
  private limitStart(isDue: boolean): void {
    if (isDue && this.startTimer) return
    clearTimeout(this.startTimer)
    const judge = () => {
      this.startTimer = undefined
      if (this.activity === 'starting') this.setState('BUFFERING')
      else this.onInterrupted()
    }
    this.startTimer = isDue ? setTimeout(judge, START_LIMIT_MS) : undefined
  }

  private failLoad(failure: LoadFailure): void {
    this.fail({ type: 'loadMediaFailed', ...failure })
  }

  private fail(event: PlayerEvent): void {
    this.hasBrokenOff = event.type === 'error'
    this.emit(event)
    this.setState('IDLE')
    this.close()
  }

  private setState(newState: PlayerState): void {
    if (newState === this.state) return
    this.state = newState
    this.emit({ type: 'stateChanged', newState })
    clearTimeout(this.waitTimer)
    if (newState === 'LOADING' || newState === 'BUFFERING')
      this.waitTimer = setTimeout(() => this.onError(CONNECTION_ERROR), WAIT_LIMIT_MS)
  }
}
