import { appStore, Linear, PlayoutStoreV2Type, Program } from '@integration'
import { action, runInAction } from 'mobx'
import { isServiceAway } from '@/errors/isServiceAway'
import { logger } from '@/logging/logger'
import { navigateToBaseScreen } from '@/navigation/navigateToBaseScreen'
import { conditionAssetRestricted } from '@/parental/conditionAssetRestricted'
import { runWithParentalCheck } from '@/parental/runWithParentalCheck'
import { sessionStore } from '@/parental/sessionStore'
import type { PlayRequest } from '@/picture/PlayRequest'
import { picture } from '@/picture/picture'
import type { StartPosition } from '@/picture/StartPosition'
import { nativePause, nativeSetAutoplay } from '../bridge/nativeCommands'
import { isPictureSeen } from '../isPictureSeen'
import { completeLoadingPhase, LoadingPhase } from '../loadingPhases'
import { playerStore } from '../PlayerStore'
import { playerParamsData } from '../params/playerParamsData'
import { setCurrentlyPlayedId } from '../params/setCurrentlyPlayedId'
import { setPlayerParams } from '../params/setPlayerParams'
import { syncAssetMetas } from '../params/syncAssetMetas'
import { isFullScreen, isPlayerAssetRestricted } from '../playerRestriction'
import { findNewestPlace, notePlaceLoaded, waitForLatePlace } from '../position/place'
import { seekWithinStream } from '../position/seekWithinStream'
import { getLastWatchedAsset } from './heroAssets'
import { loadMedia } from './loadMedia'
import { lockPlayer } from './lockPlayer'
import { isPlayoutOpen, needsNewPlayout, unseenPlayout } from './playoutSession'
import { playRequests } from './playRequests'
import { resetPlayerStore } from './resetPlayerStore'
import { stopAndHidePlayer } from './stopAndHidePlayer'

export interface PlayLiveRequest {
  id?: number
  externalId?: string
  resetStore?: boolean
  saveLastWatched?: boolean
  isUnasked?: boolean
}

let declinedAssetId: number | undefined
/** The channel watched last, also after a film or a recording. */
let watchedChannelId: number | undefined

/** Not a channel that needs the PIN, nor one whose PIN the viewer has just declined. */
export const canPlayUnasked = (channel: { id: number }): boolean =>
  channel.id !== declinedAssetId && !conditionAssetRestricted(channel).checkRequired

/** What still waits for the service to be looked up would come back over this one. */
const dropWaitingLookups = (): void => {
  for (const { id, actionName } of appStore.apiError?.values() ?? []) {
    const isNextProgram = actionName === 'TimeWatcher.startNextProgram' && !picture.state.isOwnTry
    if (actionName === 'PlayoutStoreV2.init' || isNextProgram) appStore.clearApiError(id)
  }
}

/** Who has paused a channel or gone back on it still watches that channel. */
const getWatchedChannelId = (): number | undefined => {
  const { asset, isRecord, currentLinearId } = playerStore
  if (asset instanceof Linear) return asset.linearId
  return asset instanceof Program && !isRecord ? currentLinearId : watchedChannelId
}

const stopCurrentPlayback = action((request: PlayRequest): void => {
  const { resetStore = true } = request
  watchedChannelId = getWatchedChannelId()
  playerStore.timeEventLock = true
  playerStore.movedStart = undefined
  nativeSetAutoplay(true)
  if (playerStore.isPlaying || playerStore.isPaused) stopAndHidePlayer()
  if (resetStore && playerStore.asset) resetPlayerStore()
  picture.ask(request)
})

const failMissingAsset = (): void => {
  const isOutage = isServiceAway() || picture.state.isOwnTry
  picture.send({ type: 'failed', isOutage })
  playerStore.onEvent.emit('loadMediaFailed')
}

const dropRestrictedAsset = action((): void => {
  declinedAssetId = playerStore.asset?.id
  stopAndHidePlayer()
  resetPlayerStore()
})

const leaveRestrictedAsset = action((): void => {
  dropRestrictedAsset()
  navigateToBaseScreen()
  playLastWatchedLive()
})

const loadAfterParentalCheck = (isLatest: () => boolean, isPaused: boolean): void =>
  runWithParentalCheck({
    runOnCondition: () => {
      logger.log('condition check [play]', { category: 'PARENTAL_CHECK' })
      return conditionAssetRestricted(playerStore.asset)
    },
    onParentalRequired: lockPlayer,
    onBackPressed: leaveRestrictedAsset,
    onParentalCheckEnd: (_result, data) => {
      if (!isLatest()) return
      if (data?.type === 'asset') sessionStore.followPlayer(data, playerStore.isPlayerScreenMounted)
      declinedAssetId = undefined
      const { currentlyPlayingId, playerParams } = playerStore
      if (!currentlyPlayingId || !playerParams) return
      // Where nobody sees it, the asset waits in the store: the return loads it.
      if (!isPictureSeen()) {
        picture.send({ type: 'left' })
        return
      }
      picture.send({ type: 'loads' })
      loadMedia(currentlyPlayingId, appStore.loginStore.zs, playerParams)
      if (isPaused) nativePause()
    },
  })

export const goOnAtLatePlace = async (isLatest: () => boolean): Promise<void> => {
  const seconds = await waitForLatePlace(isLatest)
  if (seconds && isLatest()) seekWithinStream(seconds * 1000)
}

/** Another device has deleted the recording. Its programme may still be there to catch up on. */
const playWithoutRecording = (request: PlayRequest): void => {
  void appStore.recordRepository.getAllRecordList()
  playerStore.nextPlayMode = 'CATCHUP'
  const playoutParams = { ...request.playoutParams, type: PlayoutStoreV2Type.CATCHUP, autoplayNextProgram: true }
  void play({ ...request, playoutParams, playerParams: playerParamsData.catchup })
}

/** For a recording that the service refuses to play. Resolves to false if it is still there. */
export const replaceDeletedRecording = async (): Promise<boolean> => {
  const { asset } = playerStore
  const request = picture.state.wish?.request
  if (!asset || !request?.playoutParams) return false
  const isSamePlayback = playRequests.watch()
  await appStore.recordRepository.getAllRecordList()
  if (!isSamePlayback()) return true
  if (appStore.recordRepository.getSingleRecord(asset.id)) return false
  playWithoutRecording({ ...request, resetStore: true })
  return true
}

/** The one way to start a playback. It never rejects, and a newer request ends an older one. */
export const play = async (request: PlayRequest): Promise<void> => {
  const { playoutParams, playerParams, startPosition, isPaused = false, isUnasked = false } = request
  const isLatest = playRequests.begin()
  let newestStart: StartPosition | undefined
  if (playoutParams) unseenPlayout.begin(playoutParams)
  stopCurrentPlayback(request)
  dropWaitingLookups()
  completeLoadingPhase(LoadingPhase.stopping)
  try {
    const isJustLoaded = playoutParams !== undefined && needsNewPlayout(playoutParams)
    if (isJustLoaded) {
      await appStore.playoutStoreV2.init(playoutParams)
      if (!isLatest()) return
      if (!isPlayoutOpen(playoutParams)) {
        if (playoutParams.type === PlayoutStoreV2Type.NPVR) playWithoutRecording(request)
        else failMissingAsset()
        return
      }
    }
    completeLoadingPhase(LoadingPhase.playout)
    await syncAssetMetas()
    newestStart = await findNewestPlace(startPosition, { isJustLoaded })
  } catch (error) {
    // Without an error, the error store has reported the failure.
    if (error) logger.error(error)
    if (isLatest()) failMissingAsset()
    return
  }
  if (!isLatest()) return
  if (!playerStore.asset) {
    // The viewer has left it meanwhile, or the session holds nothing.
    if (picture.state.stream === 'loading') failMissingAsset()
    return
  }
  // Another device has watched it to its end. Loaded paused, it still counts as watched until the viewer starts it.
  const isOverElsewhere =
    picture.state.isOwnTry && newestStart?.type === 'BEGINNING' && startPosition?.type !== 'BEGINNING'
  runInAction(() => {
    notePlaceLoaded(newestStart)
    setPlayerParams(playerParams, playerStore.movedStart ?? newestStart)
    setCurrentlyPlayedId()
  })
  void goOnAtLatePlace(isLatest)
  const isLocked = isPlayerAssetRestricted()
  const isForPage = (isUnasked && !isFullScreen()) || (picture.state.isOwnTry && picture.state.isHome)
  if (isLocked && unseenPlayout.includes(playerStore.asset)) {
    dropRestrictedAsset()
    playLastWatchedLive()
  } else if (isLocked && isForPage) lockPlayer()
  else loadAfterParentalCheck(isLatest, isPaused || isOverElsewhere)
}

export const announceLivePlayback = (nextId?: number): void => {
  const watchedId = getWatchedChannelId()
  // The same channel once more, as back to live, is no channel change.
  if (watchedId && watchedId !== nextId) playerStore.prevChannel = watchedId
  playerStore.isLive = true
  playerStore.nextPlayMode = 'LIVE'
}

export const playLive = (request: PlayLiveRequest): void => {
  const { id, externalId, resetStore = true, saveLastWatched = true, isUnasked } = request
  announceLivePlayback(id)
  void play({
    playoutParams: { id, externalId, type: PlayoutStoreV2Type.LIVE, autoplayNextProgram: true, saveLastWatched },
    playerParams: playerParamsData.live,
    resetStore,
    isUnasked,
  })
}

export const playLastWatchedLive = (): void => {
  const id = getLastWatchedAsset()?.id
  if (id && id !== declinedAssetId) playLive({ id, isUnasked: true })
}
