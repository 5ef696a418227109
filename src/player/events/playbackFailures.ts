import { action } from 'mobx'
import { logger } from '../../logging/logger'
import { CONNECTION_ERROR, type LoadFailure, type PlaybackError } from '../../platform/player/events'
import { setIsLoadingPlayer, setIsLoadingPlayerRetry } from '../control/loadingState'
import { playRequests } from '../control/playRequests'
import { playerStore } from '../PlayerStore'
import { RELOADS_AT_ONCE } from '../recovery/recover'
import { recovery } from '../recovery/recovery'
import { LoadMediaErrorName, LoadMediaFailedCode, PlayerErrorCode } from './errorCodes'
import { checkConnectionError, raisePlayerError, triggerPlayerConcurrencyError } from './playerErrors'

/** Of a stream and of the service. */
const isOutage = (errorType: string): boolean => errorType === 'IO_ERROR' || errorType === 'RequestError'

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
  setTimeout(() => isSamePlayback() && recovery.send({ type: 'replaced' }))
})

/** The recovery reloads the stream, until it has tried often enough. */
export const handleErrorEvent = ({ errorType, errorCode }: PlaybackError): void => {
  recovery.send({ type: 'died', isOutage: isOutage(errorType), reloads: playerStore.retryTimes })
  if (recovery.state.failures <= RELOADS_AT_ONCE) return
  // If this was the unicast fallback, it has failed too.
  setIsLoadingPlayerRetry(false)
  triggerGenericError(errorCode)
}

const endLoading = action((): void => {
  playerStore.clearMulticastWatchdog()
  playerStore.setInitialVideoLoaded(true)
  playerStore.isPlaying = false
  setIsLoadingPlayer(false)
})

const retryIfConnected = async (error: PlaybackError): Promise<void> => {
  const isSamePlayback = playRequests.watch()
  const isOffline = await checkConnectionError()
  if (!isSamePlayback()) return
  if (isOffline) recovery.send({ type: 'failed', isOutage: true })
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

/** A load that the service refuses, or a first load that fails, is never repeated at once. */
export const handleLoadFailure = ({ code, name }: LoadFailure): void => {
  logger.log(`Load media failed. code: ${code}, name: ${name}`, { category: 'PLAYER_EVENT' })
  const { isOwnTry, failures } = recovery.state
  // A dead stream fails its reload before the first frame, which the player reports as a failed load.
  if (name !== LoadMediaErrorName.OTTError && isOwnTry && failures > 0) {
    handlePlaybackError({ errorType: name, errorCode: String(code) })
    return
  }
  endLoading()
  setIsLoadingPlayerRetry(false)
  recovery.send({ type: 'failed', isOutage: isOutage(name) })
  const isStreamLimit = code === LoadMediaFailedCode.ConcurrencyLimitation || code === PlayerErrorCode.ConcurrencyError
  if (isStreamLimit && name === LoadMediaErrorName.OTTError) triggerPlayerConcurrencyError()
  else triggerGenericError()
  playerStore.onEvent.emit('loadMediaFailed')
}
