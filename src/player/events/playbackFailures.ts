import { lookAtViewerData, serviceReturn, VodAsset } from '@integration'
import { action } from 'mobx'
import { logger } from '@/logging/logger'
import { picture } from '@/picture/picture'
import type { PictureEvent } from '@/picture/recover'
import { CONNECTION_ERROR, type LoadFailure, type PlaybackError } from '@/platform/player/events'
import { isRentalOver } from '@/programmes/assetPredicates'
import { checkConnection } from '@/stores/checkConnection'
import { replaceDeletedRecording } from '../control/play'
import { playRequests } from '../control/playRequests'
import { playerStore } from '../PlayerStore'
import { LoadMediaErrorName, LoadMediaFailedCode, PlayerErrorCode } from './errorCodes'

/** Errors that may pass: of the stream, of the service, and unknown ones, as Apple's player often hides the cause. */
const PASSING_ERRORS = ['IO_ERROR', 'RequestError', 'UNEXPECTED_ERROR']

const isOutage = (errorType: string): boolean => PASSING_ERRORS.includes(errorType)

/** It is paid, says its price. The operator's right to watch it can follow some seconds later. */
const isRightOnItsWay = (code: LoadFailure['code']): boolean => {
  const { asset } = playerStore
  const isPaid = asset instanceof VodAsset && asset.isPurchased === true && !isRentalOver(asset)
  return code === LoadMediaFailedCode.NotEntitled && isPaid
}

/** Where a multicast stream would be given up, unicast takes its place. */
const tell = action((event: PictureEvent): void => {
  picture.send(event)
  const { failure, stream } = picture.state
  if (!failure || failure.isLimit || stream !== 'none' || !playerStore.isMulticastAvailable) return
  playerStore.isMulticastAvailable = false
  picture.send({ type: 'replaced' })
})

const tellOfDeath = ({ errorType, errorCode }: PlaybackError): void =>
  tell({ type: 'died', isOutage: isOutage(errorType), code: errorCode })

const checkAndTell = async (error: PlaybackError): Promise<void> => {
  const isSamePlayback = playRequests.watch()
  picture.send({ type: 'stopped' })
  const isConnected = await checkConnection()
  if (!isSamePlayback()) return
  if (!isConnected) {
    picture.send({ type: 'failed', isOutage: true })
    return
  }
  tellOfDeath(error)
  // The system takes a silent network for a connection. If the service doesn't answer either, the viewer reads so.
  if (picture.state.failure) void serviceReturn.look()
}

/** The picture reloads the stream, until it has tried often enough. */
export const handlePlaybackError = (error: PlaybackError): void => {
  const { errorType, errorCode } = error
  logger.log(`Player error, type: ${errorType}, code: ${errorCode}`, { category: 'PLAYER_EVENT' })
  playerStore.clearMulticastWatchdog()
  if (errorType === CONNECTION_ERROR.errorType && errorCode === CONNECTION_ERROR.errorCode) void checkAndTell(error)
  else tellOfDeath(error)
  playerStore.onEvent.emit('error')
}

/** A load that the service refuses, or a first load that fails, is never repeated at once. */
export const handleLoadFailure = ({ code, name }: LoadFailure): void => {
  logger.log(`Load media failed. code: ${code}, name: ${name}`, { category: 'PLAYER_EVENT' })
  const { isOwnTry, failures } = picture.state
  // A dead stream fails its reload before the first frame, which the player reports as a failed load.
  if (name !== LoadMediaErrorName.OTTError && isOwnTry && failures > 0) {
    // Without an answer there is only the client's own code, which tells a viewer nothing.
    const isUnanswered = name === LoadMediaErrorName.RequestError
    handlePlaybackError(isUnanswered ? CONNECTION_ERROR : { errorType: name, errorCode: String(code) })
    return
  }
  playerStore.clearMulticastWatchdog()
  const isStreamLimit = code === LoadMediaFailedCode.ConcurrencyLimitation || code === PlayerErrorCode.ConcurrencyError
  const isLimit = isStreamLimit && name === LoadMediaErrorName.OTTError
  const fail = () => {
    const isNotInPlan = code === LoadMediaFailedCode.NotEntitled
    if (isRightOnItsWay(code)) tell({ type: 'died', isOutage: true })
    else tell({ type: 'failed', isOutage: isOutage(name), isLimit, isNotInPlan })
    // The lists may still have a channel whose plan has ended.
    if (isNotInPlan) lookAtViewerData(['channels'])
    playerStore.onEvent.emit('loadMediaFailed')
  }
  const isRefusedRecording = playerStore.nextPlayMode === 'RECORDING' && !isLimit && !isOutage(name)
  if (isRefusedRecording) void replaceDeletedRecording().then(isReplaced => isReplaced || fail())
  else fail()
}
