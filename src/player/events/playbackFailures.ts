import { action } from 'mobx'
import { logger } from '../../logging/logger'
import { CONNECTION_ERROR, type LoadFailure, type PlaybackError } from '../../platform/player/events'
import { setIsLoadingPlayer, setIsLoadingPlayerRetry } from '../control/loadingState'
import { playRequests } from '../control/playRequests'
import { restorePlayback } from '../control/reloadPlayerWithExistingAsset'
import { playerStore } from '../PlayerStore'
import { LoadMediaErrorName, LoadMediaFailedCode, PlayerErrorCode } from './errorCodes'
import { checkConnectionError, raisePlayerError, triggerPlayerConcurrencyError } from './playerErrors'
import { tryAgainLater } from './tryAgainLater'

const MAX_RELOADS = 5
/** A picture that has run this long was sound: if the stream dies later, it gets all its reloads again. */
const SOUND_PICTURE_MS = 10_000

/** Whether the current load is the reload of a stream that has died. */
let isReloadAfterError = () => false
/** Reloads in a row without a sound picture. `retryTimes` starts anew with each picture, however short. */
let reloadsInRow = 0
let pictureStart = Number.POSITIVE_INFINITY

export const notePictureStart = (): void => {
  pictureStart = performance.now()
}

/** Falls back from multicast to unicast; where there is nothing to fall back to, reports the error. */
export const triggerGenericError = action((errorCode?: string): void => {
  if (playerStore.isLoadingRetry) return
  if (!playerStore.isMulticastAvailable) {
    raisePlayerError(errorCode)
    return
  }
  playerStore.isMulticastAvailable = false
  setIsLoadingPlayerRetry(true)
  const isSamePlayback = playRequests.watch()
  // After the failure's own notification, which the reload would take for its outcome.
  setTimeout(() => isSamePlayback() && restorePlayback())
})

export const handleErrorEvent = ({ errorType, errorCode }: PlaybackError): void => {
  const wasPictureSound = performance.now() - pictureStart > SOUND_PICTURE_MS
  pictureStart = Number.POSITIVE_INFINITY
  if (wasPictureSound || !isReloadAfterError()) reloadsInRow = 0
  if (Math.max(playerStore.retryTimes, reloadsInRow) < MAX_RELOADS) {
    reloadsInRow += 1
    restorePlayback()
    isReloadAfterError = playRequests.watch()
    return
  }
  // If this was the unicast fallback, it has failed too.
  setIsLoadingPlayerRetry(false)
  triggerGenericError(errorCode)
  tryAgainLater(errorType)
}

const endLoading = (): void => {
  playerStore.clearMulticastWatchdog()
  playerStore.setInitialVideoLoaded(true)
  setIsLoadingPlayer(false)
}

const retryIfConnected = async (error: PlaybackError): Promise<void> => {
  const isSamePlayback = playRequests.watch()
  const isOffline = await checkConnectionError()
  if (!isSamePlayback()) return
  if (isOffline) tryAgainLater(error.errorType)
  else handleErrorEvent(error)
}

export const handlePlaybackError = (error: PlaybackError): void => {
  const { errorType, errorCode } = error
  logger.log(`Player error, type: ${errorType}, code: ${errorCode}`, { category: 'PLAYER_EVENT' })
  endLoading()
  if (errorType === CONNECTION_ERROR.errorType && errorCode === CONNECTION_ERROR.errorCode) void retryIfConnected(error)
  else handleErrorEvent(error)
  playerStore.onEvent.emit('error')
}

/** A load that the service refuses, or a first load that fails, is never repeated. */
export const handleLoadFailure = ({ code, name }: LoadFailure): void => {
  logger.log(`Load media failed. code: ${code}, name: ${name}`, { category: 'PLAYER_EVENT' })
  // A dead stream fails its reload before the first frame, which the player reports as a failed load.
  if (name !== LoadMediaErrorName.OTTError && playerStore.retryTimes > 0 && isReloadAfterError()) {
    handlePlaybackError({ errorType: name, errorCode: String(code) })
    return
  }
  endLoading()
  setIsLoadingPlayerRetry(false)
  const isStreamLimit = code === LoadMediaFailedCode.ConcurrencyLimitation || code === PlayerErrorCode.ConcurrencyError
  if (isStreamLimit && name === LoadMediaErrorName.OTTError) triggerPlayerConcurrencyError()
  else triggerGenericError()
  tryAgainLater(name)
  playerStore.onEvent.emit('loadMediaFailed')
}
