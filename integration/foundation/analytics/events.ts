/*
 * Defines events that can be sent and the words allowed in them. Each subclass fixes one event
 * type and the shape of its data, then hands both to `AnalyticsEvent`; it adds no behaviour. The
 * analytics library later spreads `data` into a flat record beside `eventType`, so field names and
 * enum values here end up in what plugins receive. Renaming an enum member changes no record,
 * changing its value does.
 */
import { ConnectivityType } from '../dms/vocabulary'

/**
 * Exported again for callers. The import above is still needed, since the low-frequency heartbeat
 * uses the name as a type here.
 */
export { ConnectivityType }

/** Events of the analytics library and their vocabulary. */

export enum MediaType {
  startover = 'STARTOVER',
  live = 'LIVE',
  catchup = 'CATCHUP',
  recording = 'RECORDING',
  vod = 'VOD',
}

export enum Orientation {
  landscape = 'LANDSCAPE',
  portrait = 'PORTRAIT',
}

export enum PlaybackAction {
  firstPlay = 'FIRST_PLAY',
  play = 'PLAY',
  pause = 'PAUSE',
  seek = 'SEEK',
  ff = 'FF',
  rw = 'RW',
  finish = 'FINISH',
  stop = 'STOP',
}

export enum OverlayAction {
  subtitleChange = 'SUBTITLE_CHANGE',
  audioChange = 'AUDIO_CHANGE',
  videoBitrateChange = 'VIDEO_BITRATE_CHANGE',
  reachedConcurrencyHhLimit = 'REACHED_CONCURRENCY_HH_LIMIT',
}

export enum DeviceAction {
  softwareUpdate = 'SOFTWARE_UPDATE',
  reboot = 'REBOOT',
  deviceStart = 'DEVICE_START',
  applicationStart = 'APPLICATION_START',
  restart = 'RESTART',
  shutdown = 'SHUTDOWN',
}

export enum InitiatedBy {
  User = 'USER',
  Device = 'DEVICE',
}

/** `up` and `standby` are also what the device itself reports. */
export enum DeviceStatus {
  streaming = 'STREAMING',
  up = 'UP',
  standby = 'STANDBY',
  unknown = 'UNKNOWN',
}

export enum Connectivity {
  online = 'ONLINE',
  offline = 'OFFLINE',
}

export enum StbInterface {
  hdmi = 'HDMI',
  video = 'VIDEO',
  other = 'OTHER',
}

export enum YesNoOption {
  yes = 'YES',
  no = 'NO',
  unknown = 'UNKNOWN',
}

export enum UserActionType {
  buyTry = 'BUY_TRY',
}

export enum LoginType {
  externalLogin = 'EXTERNAL_LOGIN',
  silentLogin = 'SILENT_LOGIN',
  pinCode = 'PIN_CODE',
  internalLogin = 'INTERNAL_LOGIN',
}

/** What every event carries beside its own data, as an event of the library. */
export class AnalyticsEvent {
  readonly eventType: string
  /**
   * Spread last into the outgoing record: a field named like one of the base data, `userId` for
   * instance, would replace it.
   */
  readonly data: object

  constructor(eventType: string, data: object) {
    this.eventType = eventType
    // Kept by reference: an event may wait in the queue, and a change to the object meanwhile
    // would show in what is sent.
    this.data = data
  }
}

export interface PlaybackBaseData {
  /** Phones only. */
  screenOrientation?: Orientation
  /**
   * A number, while `epgId`, `recordingId` and `fileId` are strings.
   */
  mediaId: number
  /** Seconds. */
  mediaPosition: number
  epgId: string
  recordingId?: string
  mediaType: MediaType
  bitrate?: number
  fileId?: string
  fileType?: string
  mediaResolution?: string
  playbackUrl?: string
}

export class PlaybackEventArgs extends AnalyticsEvent {
  /**
   * The intersection keeps `playbackAction` on the same level as the base fields, so the record
   * stays flat.
   */
  constructor(data: PlaybackBaseData & { playbackAction: PlaybackAction }) {
    super('PLAYBACK', data)
  }
}

export class PlaybackErrorEventArgs extends AnalyticsEvent {
  constructor(data: PlaybackBaseData & { errorCode: string }) {
    super('PLAYBACK_ERROR', data)
  }
}

export class PlaybackOverlayEventArgs extends AnalyticsEvent {
  /**
   * `errorCode` is optional here, but required for a `PLAYBACK_ERROR`.
   */
  constructor(data: PlaybackBaseData & { overlayAction: OverlayAction; languageId?: string; errorCode?: string }) {
    super('PLAYBACK_OVERLAY', data)
  }
}

interface ActionParameters {
  param1?: string
  param2?: string
}

export class UserActionEventArgsBase extends AnalyticsEvent {
  constructor(action: UserActionType, data?: ActionParameters) {
    // `UserActionType.buyTry` with `{ param1: 'a' }` gives `{ action: 'BUY_TRY', param1: 'a' }`;
    // without `data` only the action remains.
    super('USER_ACTION', { action, ...data })
  }
}

export class DeviceActionEventArgs extends AnalyticsEvent {
  constructor(action: DeviceAction, data?: ActionParameters) {
    super('DEVICE_ACTION', { action, ...data })
  }
}

export interface HighFrequencyHeartbeat {
  availableMemory: number
  usedMemory: number
  wifiSignal: number
  wifiFrequency: string
  wifiSsid: string
}

export class HighFrequencyHeartBeatEventArgs extends AnalyticsEvent {
  constructor(data: HighFrequencyHeartbeat) {
    super('HIGH_FREQUENCY_HEARTBEAT', data)
  }
}

export interface LowFrequencyHeartbeat {
  status: DeviceStatus
  backendConnectivity: Connectivity
  interface?: StbInterface
  separateAudio?: YesNoOption
  networkInUse: string
  connectivity: ConnectivityType
  rcPairingStatus?: string
  upSince?: number
}

export class LowFrequencyHeartBeatEventArgs extends AnalyticsEvent {
  constructor(data: LowFrequencyHeartbeat) {
    super('LOW_FREQUENCY_HEARTBEAT', data)
  }
}

export class PerformanceEventArgs extends AnalyticsEvent {
  /** `value` in seconds. */
  constructor(data: { metric: string; value: number } & ActionParameters) {
    super('PERFORMANCE', data)
  }
}

export class UserLoginEventArgs extends AnalyticsEvent {
  /** Without a type, the session was renewed. */
  constructor(loginType?: LoginType, isRenewal = false) {
    // The flag is taken as passed, not derived from the type: without arguments the data holds
    // `loginType` undefined and `isRenewal` false.
    super('USER_LOGIN', { loginType, isRenewal })
  }
}

export class UserSearchEventArgs extends AnalyticsEvent {
  constructor(searchText: string) {
    // Wrapped in an object because the library spreads the data: a bare string would turn into one
    // field per character.
    super('USER_SEARCH', { searchText })
  }
}
