import { appStore, type Entity, Linear, type Playable, Program } from '@integration'
import { EventEmitter } from 'eventemitter3'
import { action, actionBound, computed, observable, observableRef } from 'mobx'
import { picture } from '@/picture/picture'
import { getIsLoading, getIsPaused, getIsPlaying } from '@/picture/recover'
import type { StartPosition } from '@/picture/StartPosition'
import type { PlayerParams } from '@/platform/player/commands'
import { type PlayerState, type TimeRange, TPlayerEvent } from '@/platform/player/events'
import { getRecordIconName } from '@/programmes/recordIcons'
import { playerNative } from './bridge/playerNative'
import {
  PLAYER_MULTICAST_RELOAD_TIMEOUT,
  PLAYER_SEEK_THRESHOLD_DEFAULT,
  RESUME_LIVE_TIMEOUT_MINUTES,
} from './constants'
import type { PlayMode } from './PlayMode'
import type { AudioTrack, TextTrack, VideoTrack } from './tracks/Track'

const DEFAULT_PAUSE_RESUME_THRESHOLD_S = 30
const MULTICAST_TIMEOUT_EVENT = JSON.stringify({ type: 'error', errorType: 'MULTICAST_TIMEOUT_ERROR', errorCode: '1' })

export interface PlayerMetas {
  title?: string
  episodeTitle?: string
  seasonNumber?: number
  episodeNumber?: number
  duration: number
  images?: Playable['data']['images']
  channelName?: string
  channelNumber?: number
}

/**
 * The state of the one playback. Times are milliseconds unless noted. Fields without a decorator are deliberately
 * not observable: writing them renders nothing. Whether a picture runs, is paused or awaited follows from `picture`.
 */
export class PlayerStore {
  /** What the player screen is to play; routes carry only plain values. */
  @observableRef accessor pendingAsset: Entity | undefined
  @observableRef accessor asset: Playable | undefined
  /** The id handed to the native player: of the recording or the mosaic where one plays, else of the asset. */
  @observable accessor currentlyPlayingId: number | undefined
  playerParams: PlayerParams | undefined
  @observable accessor isMulticastAvailable: boolean | undefined

  prevPlayMode: PlayMode = 'NONE'
  @observable accessor currentPlayMode: PlayMode = 'NONE'
  /** Becomes the current mode when the load succeeds. */
  nextPlayMode: PlayMode = 'NONE'
  /** Live or start-over. */
  isLive = false
  isRecord = false
  @observable accessor isAdult = false
  @observable accessor metas: PlayerMetas = { duration: 0 }
  @observable accessor isMetasLoaded = false

  @observable accessor state: PlayerState = 'IDLE'
  /** Nothing has been loaded since the last stop. */
  isStopped = false
  isFirstPlaySent = false
  /** Where the viewer has moved to during the load. */
  movedStart: StartPosition | undefined
  /** The next play request for the same channel must open a new playout session. */
  shouldLoadNewLive = false

  /** Seeking, pausing and replaying are refused. */
  @observable accessor disableActions = false
  isPlayPauseDisabled = false
  @observable accessor isStartOverDisabled = false
  @observable accessor ffEnabled = true
  /** From 0 to 1. */
  @observable accessor volume = 1
  /** The last visibility sent to the player. */
  isPlayerVisible = false

  /** Time updates are ignored: during loads, seeks and programme changes. */
  @observable accessor timeEventLock = false
  duration = 0
  @observable accessor progress = 0
  @observable accessor progressBuffer = 0
  /** Seconds into the asset; on a channel, into its current programme. */
  normalizedCurrentTime = 0
  /** Seconds from the programme's start to the frame on screen; 0 until the stream has told its time. */
  livePlaybackRealProgress = 0
  /** Wall-clock time of the picture. */
  @observable accessor currentProgramTime = 0
  @observable accessor currentProgramStartDate = 0
  @observable accessor currentProgramEndDate = 0
  @observable accessor currentProgramId = 0
  /** What the channel's programme asks of its viewers: the operator can correct its rating while it runs. */
  requiredAccessLevel = 0
  currentLinearId = 0
  /** When a seek last ended at the live edge. */
  @observable accessor liveVicinityTime = 0
  @observable accessor isCurrentProgramInLiveVicinity = true
  /** The step of a held seek key. */
  seekThreshold = PLAYER_SEEK_THRESHOLD_DEFAULT
  @observable accessor isSeeking = false
  timeRanges: TimeRange[] = []
  /** Minutes that a paused playback waits before it is given up. */
  resumeLiveTimeout = RESUME_LIVE_TIMEOUT_MINUTES
  /** The channel that played before the last channel change; -1 for none. */
  prevChannel = -1

  audioTracks: AudioTrack[] = []
  videoTracks: VideoTrack[] = []
  textTracks: TextTrack[] = []
  /** What the viewer has chosen in the player for this asset. The rest follows the profile. */
  chosenLanguages: { audio?: string; text?: string } = {}
  /** The tracks of the current load are known. */
  @observable accessor tracksLoaded = false
  @observable accessor noTracksToSelect = false
  lowestBitrate: number | null = null
  @observable accessor videoBitrate = 0
  @observable accessor audioBitrate = 0

  /** The picture is in the home page's inline player, not on the player screen. */
  @observable accessor maxiActive = true
  isPlayerScreenMounted = false
  /** The inline player's frame, in layout units. */
  @observable accessor maxiPlayerWidth = 0
  @observable accessor maxiPlayerHeight = 0
  @observable accessor maxiPlayerYOffset = 0

  @observable accessor isMosaic = false
  @observableRef accessor mosaicAsset: Linear | Program | undefined
  mosaicAssetId: number | undefined
  @observableRef accessor mosaicHiddenChannels: Program['data']['mosaicInfo']['mosaicChannelsInfo']
  @observable accessor currentHiddenChannelIndex = 0
  @observable accessor isShowingHiddenChannels = false

  isHardwareHevcSupported: boolean | undefined
  isSoftwareHevcSupported: boolean | undefined
  isHardwareDrmSupported: boolean | undefined

  /** Tells the outcome of a load to those who wait for it. */
  readonly onEvent = new EventEmitter<'canPlay' | 'playing' | 'loadMediaFailed' | 'error'>()
  multicastWatchdogTimeout: ReturnType<typeof setTimeout> | undefined

  @computed get isPlaying(): boolean {
    return getIsPlaying(picture.state)
  }

  @computed get isPaused(): boolean {
    return getIsPaused(picture.state)
  }

  /** The picture is awaited, also between the first reloads of a broken stream. */
  @computed get isLoading(): boolean {
    return getIsLoading(picture.state)
  }

  /** A failed multicast load is being repeated over unicast. */
  @computed get isLoadingRetry(): boolean {
    return picture.state.isFallback
  }

  /** The asset's first picture has played, or its load has failed. */
  @computed get initialVideoLoaded(): boolean {
    return picture.state.hasBegun
  }

  /** Reloads since playback last started. */
  get retryTimes(): number {
    return picture.state.reloads
  }

  @computed get recordType() {
    const program = this.asset instanceof Linear ? this.asset.currentProgram : this.asset
    return program instanceof Program ? getRecordIconName(program) : undefined
  }

  @computed get isPlayerInLoadingState(): boolean {
    return this.isLoadingRetry || this.isLoading
  }

  @computed get isPlayerButtonsEnabled(): boolean {
    return !this.isPlayerInLoadingState && !this.disableActions
  }

  /** A channel pauses and seeks by starting its programme over, which the operator doesn't allow here. */
  @computed get isBoundToLive(): boolean {
    return this.isStartOverDisabled && this.asset instanceof Linear
  }

  /** The television's play button can't have the focus, so the controls begin on one of those below it. */
  get isPlayButtonDisabled(): boolean {
    return this.isPlayPauseDisabled || this.isBoundToLive
  }

  get codec(): 'HEVC' | 'AVC' {
    const isCapable = appStore.dms?.multicastParams.HEVCCapable
    return isCapable && this.isHardwareHevcSupported && this.isSoftwareHevcSupported ? 'HEVC' : 'AVC'
  }

  get drm(): boolean {
    return Boolean(appStore.dms?.multicastParams.WVCASCapable && this.isHardwareDrmSupported)
  }

  get quality(): string {
    return appStore.userStore.multiCastQuality || 'HD'
  }

  /** Seconds. A multicast channel that was paused no longer than this resumes at the live edge. */
  get multicastPauseResumeABRThreshold(): number {
    return appStore.dms?.multicastParams.multicastPauseResumeABRThreshold || DEFAULT_PAUSE_RESUME_THRESHOLD_S
  }

  @actionBound setIsSeeking(isSeeking: boolean): void {
    this.isSeeking = isSeeking
  }

  @actionBound setCurrentMosaicHiddenIndex(index: number): void {
    this.currentHiddenChannelIndex = index
  }

  /** A multicast stream that never arrives raises no error of its own, so this reports one. */
  @action startMulticastWatchdog(): void {
    this.clearMulticastWatchdog()
    this.multicastWatchdogTimeout = setTimeout(
      () => playerNative.eventEmitter.emit(TPlayerEvent, MULTICAST_TIMEOUT_EVENT),
      PLAYER_MULTICAST_RELOAD_TIMEOUT,
    )
  }

  @action clearMulticastWatchdog(): void {
    clearTimeout(this.multicastWatchdogTimeout)
    this.multicastWatchdogTimeout = undefined
  }
}

export const playerStore = new PlayerStore()
