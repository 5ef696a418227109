import { action, observable } from 'mobx'
import type { OnLoadData, OnProgressData, ReactVideoEvents, ReactVideoSource, VideoRef } from 'react-native-video'
import { isIOS } from '../../device'
import type { EngineListener, EngineMedia, EngineStream, TrackKind } from '../PlayerEngine'
import { DeviceTracks } from './DeviceTracks'
import { toPlaybackError } from './videoErrors'
import { toVideoSource } from './videoSource'

/** The view's types leave out the wall clock: milliseconds on Android, whole seconds on Apple's systems. */
type Progress = OnProgressData & { currentPlaybackTime?: number }

/** A position this close to a seek's target shows that the seek is done. */
const SEEK_TOLERANCE_SECONDS = 1

/** One stream in the native video view: the props that `VideoHost` draws, and the handlers of the view's events. */
export class DeviceStream implements EngineStream {
  readonly source: ReactVideoSource
  readonly tracks: DeviceTracks
  readonly view: { current: VideoRef | null } = { current: null }
  @observable accessor isPaused: boolean
  private isPlaying = false
  private isBuffering = false
  private hasAudioFocus = true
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
    },
    onAudioBecomingNoisy: () => this.listener.onInterrupted(),
    onEnd: () => {
      this.pause()
      this.listener.onEnded()
    },
    onError: error => this.listener.onError(toPlaybackError(error)),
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

  private handleLoad(data: OnLoadData): void {
    this.tracks.setOffer(data)
    this.duration = data.duration
    // Apple's view seeks to the start position only after this event.
    const position = this.media.startPosition ?? data.currentTime
    const isLive = !(data.duration > 0)
    this.listener.onReady(this.tracks.list(), { position, duration: data.duration, buffered: [], isLive })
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
      // The view doesn't say what is live, but only broadcasts have a clock.
      isLive: currentPlaybackTime > 0,
    })
  }

  private reportActivity(): void {
    if (this.isBuffering || this.seekTarget !== undefined) this.listener.onActivity('waiting')
    else this.listener.onActivity(this.isPlaying && !this.isPaused ? 'running' : 'paused')
  }
}
