/** What the player reports. Times are seconds unless noted, bitrates bits per second. */

/** The name of the one channel that carries all events. */
export const TPlayerEvent = 'TPlayerEvent'

export type PlayerState = 'IDLE' | 'LOADING' | 'BUFFERING' | 'READY'

export interface TrackRecord {
  /** Unique across audio, text and video. */
  id: string
  isSelected: boolean
  label: string
}

export interface TextTrackRecord extends TrackRecord {
  /** Two letters; "und" when unknown, "none" for the track that switches subtitles off. */
  language: string
}

export interface AudioTrackRecord extends TrackRecord {
  /** Two letters; "und" when unknown. */
  language: string
  bitrate: number
  channelCount: number
}

/** Its id is "fileId,index,fileType". */
export interface VideoTrackRecord extends TrackRecord {
  width: number
  height: number
  bitrate: number
  isAdaptive: boolean
}

export interface TimeRange {
  start: number
  end: number
}

export interface DeviceCapabilities {
  isHardwareHevcSupported: boolean
  isSoftwareHevcSupported: boolean
  isHardwareDrmSupported: boolean
}

export interface PlaybackError {
  errorType: string
  errorCode: string
}

export interface LoadFailure {
  code: string | number
  name: string
}

export interface TimeUpdate {
  position: number
  bufferPosition: number
  /** When the frame on screen was broadcast, in milliseconds since the epoch. Absent for films. */
  currentProgramTime?: number
}

export type PlayerEvent =
  | { type: 'loadMediaSuccess' | 'canPlay' | 'play' | 'playing' | 'pause' | 'stopped' | 'ended' }
  | ({ type: 'loadMediaFailed' } & LoadFailure)
  | ({ type: 'error' } & PlaybackError)
  | { type: 'stateChanged'; newState: PlayerState }
  | { type: 'seeking'; targetPosition: number }
  | ({ type: 'timeUpdate' } & TimeUpdate)
  | { type: 'durationChanged'; duration: number }
  | { type: 'loadedTimeRanges'; timeRanges: TimeRange[] }
  | { type: 'tracksAvailable'; text: TextTrackRecord[]; audio: AudioTrackRecord[]; video: VideoTrackRecord[] }
  | ({ type: 'textTrackChanged' } & TextTrackRecord)
  | ({ type: 'audioTrackChanged' } & AudioTrackRecord)
  | ({ type: 'videoTrackChanged' } & VideoTrackRecord)
  | { type: 'playbackInfoUpdated'; audioBitrate: number; videoBitrate: number }
  | ({ type: 'drmInitialized' } & DeviceCapabilities)

/** An event as it travels on the channel: JSON text on Android, a record elsewhere. */
export type PlayerEventPayload = PlayerEvent | string

/** The network has failed. The application checks the connection before it tries again. */
export const CONNECTION_ERROR: PlaybackError = { errorType: 'IO_ERROR', errorCode: '7011' }
