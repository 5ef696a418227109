import { action, observable } from 'mobx'
import type { OnLoadData, OnProgressData, ReactVideoEvents, ReactVideoSource, VideoRef } from 'react-native-video'
import { isIOS } from '../../device'
import type { PlaybackError } from '../events'
import type { EngineListener, EngineMedia, EngineStream, TrackKind } from '../PlayerEngine'
import { DeviceTracks } from './DeviceTracks'
import { BEHIND_LIVE_WINDOW, toPlaybackError } from './videoErrors'
import { toVideoSource } from './videoSource'

/** The view's types leave out the wall clock: milliseconds on Android, whole seconds on Apple's systems. */
type Progress = OnProgressData & { currentPlaybackTime?: number }

/** A position this close to a seek's target shows that the seek is done. */
const SEEK_TOLERANCE_SECONDS = 1
/** For no longer a notification may take the sound without a pause. */
const BEEP_MS = 1500

/** One stream in the native video view: the props that `VideoHost` draws, and the handlers of the view's events. */
export class DeviceStream implements EngineStream {
  readonly source: ReactVideoSource
  readonly tracks: DeviceTracks
  readonly view: { current: VideoRef | null } = { current: null }
  @observable accessor isPaused: boolean
  /** A view that has failed doesn't load again, but a new one does. */
  @observable accessor viewCount = 1
  private isLoaded = false
  private isPlaying = false
  private isStarting = false
  private isBuffering = false
  private hasAudioFocus = true
  private beepTimer: ReturnType<typeof setTimeout> | undefined
  private seekTarget: number | undefined
  private duration = 0

  readonly handlers: ReactVideoEvents = {
    onLoad: data => this.handleLoad(data),
    onProgress: progress => this.handleProgress(progress),
    onBuffer: ({ isBuffering }) => {
      this.isBuffering = isBuffering
      this.reportActivity()
    },
    onPlaybackStateChanged: ({ isPlaying }) => {
      this.isPlaying = isPlaying
      // Android also says "not playing" for every stall, and loses the audio focus for every short beep.
      if (!isPlaying && !this.hasAudioFocus) this.listener.onInterrupted()
      this.reportActivity()
    },
    // Apple's player says nothing while it loads what it needs to start, but it has its rate until the system refuses it.
    onPlaybackRateChange: ({ playbackRate }) => {
      this.isStarting = isIOS && playbackRate > 0
      this.reportActivity()
    },
    onSeek: () => {
      this.seekTarget = undefined
      this.reportActivity()
    },
    onBandwidthUpdate: rendition => {
      this.tracks.noteRendition(rendition)
      this.listener.onTracks(this.tracks.list())
    },
    onAudioFocusChanged: ({ hasAudioFocus }) => {
      this.hasAudioFocus = hasAudioFocus
      clearTimeout(this.beepTimer)
      // Android's view only pauses for those that take the sound for good. A phone call gives it back.
      if (!hasAudioFocus) this.beepTimer = setTimeout(() => this.listener.onInterrupted(), BEEP_MS)
    },
    onAudioBecomingNoisy: () => this.listener.onInterrupted(),
    onAudioTracks: ({ audioTracks }) => {
      if (!this.isLoaded) this.tracks.offerSound(audioTracks)
    },
    onTextTracks: ({ textTracks }) => {
      if (!this.isLoaded) this.tracks.offerSubtitles(textTracks)
    },
    onEnd: () => {
      this.pause()
      this.listener.onEnded()
    },
    onError: error => this.handleError(toPlaybackError(error)),
  }

  constructor(
    /** Each stream gets a view of its own, so that no late event of the one before is taken for its own. */
    readonly key: number,
    readonly media: EngineMedia,
    private readonly listener: EngineListener,
  ) {
    this.source = toVideoSource(media)
    this.tracks = new DeviceTracks(media)
    this.isPaused = !media.autoplay
  }

  @action
  play(): void {
    this.isPaused = false
    this.hasAudioFocus = true
    this.reportActivity()
  }

  @action
  pause(): void {
    this.isPaused = true
  }

  seek(position: number): void {
    this.seekTarget = position
    this.view.current?.seek(position)
    this.reportActivity()
  }

  selectTrack(kind: TrackKind, index: number | undefined): void {
    this.tracks.select(kind, index)
    this.listener.onTracks(this.tracks.list())
  }

  @action
  private handleError(error: PlaybackError): void {
    // The view reports it, and then returns to the live edge by itself.
    if (error.errorCode === BEHIND_LIVE_WINDOW) return
    const canDoWithout = error.errorType === 'RENDERER_ERROR' && this.tracks.dropUndecodable()
    if (canDoWithout && !this.isLoaded) this.viewCount += 1
    else this.listener.onError(error)
  }

  private handleLoad(data: OnLoadData): void {
    this.isLoaded = true
    this.tracks.setOffer(data)
    this.duration = data.duration
    // Apple's view seeks to the start position only after this event.
    const position = this.media.startPosition ?? data.currentTime
    this.listener.onReady(this.tracks.list(), { position, duration: data.duration, buffered: [] })
    this.reportActivity()
  }

  private handleProgress({ currentTime, playableDuration, seekableDuration, currentPlaybackTime = 0 }: Progress): void {
    // Apple's view doesn't confirm a seek to where it already is.
    if (this.seekTarget !== undefined && Math.abs(currentTime - this.seekTarget) < SEEK_TOLERANCE_SECONDS) {
      this.seekTarget = undefined
      this.reportActivity()
    }
    this.listener.onProgress({
      position: currentTime,
      duration: seekableDuration > 0 ? seekableDuration : this.duration,
      buffered: playableDuration > currentTime ? [{ start: currentTime, end: playableDuration }] : [],
      clockMs: isIOS ? currentPlaybackTime * 1000 : currentPlaybackTime,
    })
  }

  private reportActivity(): void {
    if (this.isBuffering || this.seekTarget !== undefined) this.listener.onActivity('waiting')
    else if (this.isPaused) this.listener.onActivity('paused')
    else this.listener.onActivity(this.isPlaying ? 'running' : this.isStarting ? 'starting' : 'paused')
  }
}
