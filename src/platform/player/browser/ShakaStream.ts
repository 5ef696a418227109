import { fromEvent, interval, type Subscription, timer } from 'rxjs'
import { CONNECTION_ERROR, type PlaybackError } from '../events'
import {
  type EngineListener,
  type EngineMedia,
  type EngineProgress,
  type EngineStream,
  PROGRESS_INTERVAL_MS,
  type TrackKind,
} from '../PlayerEngine'
import { playDespitePolicy } from './playDespitePolicy'
import { msToSeconds, toStreamConfiguration, UPDATE_INTERVAL_SECONDS } from './shakaConfiguration'
import { isNetworkError, isRecoverable, toPlaybackError } from './shakaErrors'
import { readTracks, selectTrack } from './shakaTracks'
import type { ShakaPlayer } from './shakaTypes'

const DASH_TYPE = 'application/dash+xml'
const ACTIVITY_EVENTS = ['loadeddata', 'canplay', 'playing', 'waiting', 'seeking', 'seeked', 'ratechange']
const TRACK_EVENTS = ['trackschanged', 'adaptation', 'variantchanged', 'textchanged']
const RETRY_DELAY_SECONDS = 2
/** With more than this buffered ahead, the next segment is not urgent. */
const RESERVE_SECONDS = 3
/** A window without rewinding is so short that it always passes at once. */
const MIN_SLEEP_SECONDS = 10
/** After the device has slept, the network gets this long to come back, and the picture to run by itself. */
export const WAKE_UP_LIMIT_MS = 5000
const AUTOPLAY_ERROR: PlaybackError = { errorType: 'AUTOPLAY_ERROR', errorCode: 'NotAllowed' }

/** One stream in the page's Shaka player and video element. */
export class ShakaStream implements EngineStream {
  /** Set once the manifest is loaded. Until then the element's events are those of the stream before. */
  private player: ShakaPlayer | undefined
  private wantsToPlay: boolean
  private isReady = false
  private wasRunning = false
  private isStalled = false
  private updateInterval = UPDATE_INTERVAL_SECONDS.waiting
  private windowEnd = Number.POSITIVE_INFINITY

  constructor(
    private readonly video: HTMLVideoElement,
    private readonly media: EngineMedia,
    private readonly listener: EngineListener,
    private readonly canceller: Subscription,
  ) {
    this.wantsToPlay = media.autoplay
  }

  async load(player: ShakaPlayer): Promise<void> {
    const { video, media, listener, canceller } = this
    // Shaka merges configurations, and would keep the licence servers of the stream before.
    player.configure('drm.servers', undefined)
    player.configure(toStreamConfiguration(media))
    this.listen(player, ['error'], event => this.handleError('detail' in event ? event.detail : undefined))
    await player.load(media.url, media.startPosition, DASH_TYPE)
    if (canceller.closed) return

    this.player = player
    this.listen(video, ACTIVITY_EVENTS, () => this.reportActivity())
    this.listen(video, ['pause'], () => this.handlePause())
    this.listen(video, ['ended'], () => listener.onEnded())
    this.listen(player, TRACK_EVENTS, () => this.isReady && listener.onTracks(readTracks(player)))
    canceller.add(interval(PROGRESS_INTERVAL_MS).subscribe(() => this.tick(player)))
    if (this.wantsToPlay) this.play()
    this.reportActivity()
  }

  play(): void {
    this.wantsToPlay = true
    if (!this.player) return
    const isStillWanted = () => this.wantsToPlay && !this.canceller.closed
    void playDespitePolicy(this.video, isStillWanted).then(isAllowed => {
      if (!isAllowed) this.listener.onError(AUTOPLAY_ERROR)
    })
  }

  pause(): void {
    this.wantsToPlay = false
    if (this.player) this.video.pause()
  }

  seek(position: number): void {
    if (!this.player) return
    const { start, end } = this.player.seekRange()
    this.setUpdateInterval(UPDATE_INTERVAL_SECONDS.waiting)
    // Past the live edge the element would wait for data without end.
    this.video.currentTime = Math.min(start + position, end)
  }

  selectTrack(kind: TrackKind, index: number | undefined): void {
    if (this.player) selectTrack(this.player, kind, index)
  }

  private listen(target: EventTarget, names: string[], handle: (event: Event) => void): void {
    for (const name of names) this.canceller.add(fromEvent(target, name).subscribe(handle))
  }

  private get isWaiting(): boolean {
    const { seeking, readyState, playbackRate, HAVE_FUTURE_DATA } = this.video
    // Shaka holds the picture with a rate of 0 until enough is buffered.
    return seeking || readyState < HAVE_FUTURE_DATA || playbackRate === 0
  }

  private tick(player: ShakaPlayer): void {
    this.reportActivity()
    if (!this.isReady) return
    this.watchWindow(player)
    const progress = this.readProgress(player)
    const hasReserve = progress.buffered.some(
      ({ start, end }) => start <= progress.position && end - progress.position > RESERVE_SECONDS,
    )
    this.setUpdateInterval(UPDATE_INTERVAL_SECONDS[hasReserve ? 'running' : 'waiting'])
    this.listener.onProgress(progress)
  }

  /**
   * When the whole live window passes at once, as while the device sleeps, Shaka can lose the list of a track's segments
   * for good. The stream then has to be loaded again.
   */
  private watchWindow(player: ShakaPlayer): void {
    const { start, end } = player.seekRange()
    const hasSlept = start - this.windowEnd > MIN_SLEEP_SECONDS
    this.windowEnd = end
    if (!hasSlept) return
    const check = () => this.isWaiting && this.wantsToPlay && this.listener.onError(CONNECTION_ERROR)
    this.canceller.add(timer(WAKE_UP_LIMIT_MS).subscribe(check))
  }

  private setUpdateInterval(seconds: number): void {
    if (seconds !== this.updateInterval) this.player?.configure('streaming.updateIntervalSeconds', seconds)
    this.updateInterval = seconds
  }

  private reportActivity(): void {
    const { player, video, listener, isWaiting } = this
    if (!player || video.ended) return
    if (!this.isReady) {
      if (isWaiting) return
      this.isReady = true
      listener.onReady(readTracks(player), this.readProgress(player))
    }

    const isStalled = isWaiting && !video.seeking && (this.wasRunning || this.isStalled)
    if (isStalled !== this.isStalled) {
      const goal = isStalled ? msToSeconds(this.media.buffers.minBufferAfterReBufferMs) : 0
      player.configure('streaming.rebufferingGoal', goal)
    }
    this.isStalled = isStalled
    this.wasRunning = !isWaiting && !video.paused
    listener.onActivity(isWaiting ? 'waiting' : video.paused ? 'paused' : 'running')
  }

  private readProgress(player: ShakaPlayer): EngineProgress {
    const { start, end } = player.seekRange()
    return {
      position: this.video.currentTime - start,
      duration: end - start,
      buffered: player.getBufferedInfo().total.map(range => ({ start: range.start - start, end: range.end - start })),
      clockMs: player.getPlayheadTimeAsDate()?.getTime(),
    }
  }

  private handlePause(): void {
    // The element also pauses just before it ends.
    if (this.video.paused && !this.video.ended) this.listener.onInterrupted()
  }

  private handleError(error: unknown): void {
    if (isRecoverable(error)) return
    // Playback isn't dead while the buffer lasts, and the network may be back before it runs out.
    if (this.isReady && !this.isWaiting && isNetworkError(error)) this.player?.retryStreaming(RETRY_DELAY_SECONDS)
    else this.listener.onError(toPlaybackError(error))
  }
}
