import { appStore, PlayoutStoreV2Type, type RailItem } from '@integration'
import { sessionStore } from '@/parental/sessionStore'
import { picture } from '@/picture/picture'
import type { StartPosition } from '@/picture/StartPosition'
import { isProgramLiveMosaic } from '@/programmes/mosaic'
import { nativePause } from '../bridge/nativeCommands'
import { findHomeChannel } from '../homeChannel'
import { getOttAnalyticsConfig } from '../options/getOttAnalyticsConfig'
import { playerStore } from '../PlayerStore'
import type { PlayMode } from '../PlayMode'
import { playerParamsData } from '../params/playerParamsData'
import { isPlayerAssetRestricted } from '../playerRestriction'
import { getMinutesPassedFromAssetPause, resetAssetPausedTime } from '../position/pausedTime'
import { announceLivePlayback, play, playLive } from './play'

export interface PlayAssetRequest {
  id?: number
  externalId?: string
  startPosition?: StartPosition
  resetStore?: boolean
  isPaused?: boolean
}

/** After a long pause somebody else may be in front of the screen. */
const relockAdultContentAfterLongPause = (): void => {
  const { isAdult, asset, resumeLiveTimeout } = playerStore
  if (!isAdult || !asset) return
  if (getMinutesPassedFromAssetPause(asset.id) > resumeLiveTimeout) {
    nativePause()
    sessionStore.resetAgeRestriction()
  }
  resetAssetPausedTime()
}

export const playStartOver = ({
  id,
  externalId,
  startPosition = { type: 'BEGINNING' },
  resetStore = false,
  isPaused,
}: PlayAssetRequest): void => {
  playerStore.isLive = true
  relockAdultContentAfterLongPause()
  playerStore.nextPlayMode = 'STARTOVER'
  void play({
    playoutParams: { id, externalId, type: PlayoutStoreV2Type.START_OVER, autoplayNextProgram: true },
    playerParams: playerParamsData.startOver,
    startPosition,
    resetStore,
    isPaused,
  })
}

const playOnDemand = (mode: PlayMode, type: PlayoutStoreV2Type, request: PlayAssetRequest): void => {
  const { id, externalId, startPosition, resetStore } = request
  playerStore.isLive = false
  playerStore.nextPlayMode = mode
  void play({
    playoutParams: { id, externalId, type, autoplayNextProgram: mode === 'CATCHUP', saveLastWatched: true },
    playerParams: playerParamsData[type],
    startPosition,
    resetStore,
  })
}

export const playCatchup = (request: PlayAssetRequest): void =>
  playOnDemand('CATCHUP', PlayoutStoreV2Type.CATCHUP, request)

export const playRecording = (request: PlayAssetRequest): void =>
  playOnDemand('RECORDING', PlayoutStoreV2Type.NPVR, request)

export const playVOD = (request: Omit<PlayAssetRequest, 'externalId'>): void =>
  playOnDemand('VOD', PlayoutStoreV2Type.VOD, request)

export const playTutorial = (): void => {
  playerStore.isLive = false
  void play({
    playoutParams: { id: appStore.dms?.tutorialVideoAssetId, type: PlayoutStoreV2Type.WELCOME_POPUP },
    playerParams: {
      ...playerParamsData.welcome_popup,
      format: appStore.dms?.filesFormat.WELCOME_POPUP?.[0],
      plugins: { ottAnalytics: getOttAnalyticsConfig({ disableMediaMark: true, disableMediaHit: true }) },
    },
  })
}

/** On the mosaic's screen: plays the mosaic channel that the store already holds, without a new playout session. */
export const playMosaicLive = ({ id }: { id: number }): void => {
  if (id !== playerStore.mosaicAssetId) {
    playLive({ id })
    return
  }
  announceLivePlayback(id)
  void play({ playerParams: playerParamsData.live, resetStore: false })
}

/** Starts a channel of the rail in the inline player, unless that has something to show, which then needs no PIN. */
export const playLiveOnMaxi = ({ items }: { items?: readonly RailItem[] }): void => {
  const channel = findHomeChannel(items)
  const hasPicture = picture.state.wish && playerStore.asset && !isPlayerAssetRestricted()
  if (!channel || hasPicture) return
  if (channel.id === playerStore.currentlyPlayingId && playerStore.isPlaying) return
  const program = channel.currentProgram
  const stream = program && isProgramLiveMosaic(program) ? program.data.mosaicInfo.mosaicChannelsInfo?.[0] : undefined
  playLive({
    ...(stream ? { externalId: stream.channelExternalId } : { id: channel.id }),
    // What only stands in for the first channel doesn't take its place in the rail.
    saveLastWatched: channel === items?.[0],
    isUnasked: true,
  })
}
