import { growingPause } from '../../../integration'
import { ErrorType } from '../../errors/ErrorType'
import { errorStore } from '../../errors/errorStore'
import { AppStoreState } from '../../stores/AppStoreState'
import { appStateStore } from '../../stores/appStateStore'
import { store } from '../../stores/store'
import { playRequests } from '../control/playRequests'
import { reloadPlayerWithExistingAsset } from '../control/reloadPlayerWithExistingAsset'
import { playerStore } from '../PlayerStore'
import { isPlayerAssetRestricted } from '../playerRestriction'

/** Of a stream and of the service. */
const NETWORK_ERROR_TYPES = ['IO_ERROR', 'RequestError']
const PAUSES = { firstMs: 3000, longestMs: 60_000 }

let isOutage = false
let tries = 0
let timer: ReturnType<typeof setTimeout> | undefined

let isCurrentTry = () => false

/** Whether the current load is a try after an outage. */
export const isTryingAgain = (): boolean => isCurrentTry()

/** Nobody waits for a paused picture, and a locked one needs its PIN. */
const isWanted = (): boolean => {
  const { asset, isPlaying, isPaused, isPlayerInLoadingState } = playerStore
  if (!asset || isPlaying || isPaused || isPlayerInLoadingState || isPlayerAssetRestricted()) return false
  return appStateStore.appState !== 'background' && store.appStoreState !== AppStoreState.LOADED_OFFLINE
}

const tryAgain = async (): Promise<void> => {
  const outcome = reloadPlayerWithExistingAsset()
  const isSamePlayback = playRequests.watch()
  isCurrentTry = isSamePlayback
  const isBack = await outcome
  if (!isSamePlayback()) return
  isCurrentTry = () => false
  if (isBack) {
    tries = 0
    errorStore.clearErrors(ErrorType.PlayerError)
  } else if (isOutage) schedule()
}

const schedule = (): void => {
  const { isPlayerScreenMounted } = playerStore
  const isSamePlayback = playRequests.watch()
  clearTimeout(timer)
  tries += 1
  timer = setTimeout(
    () => {
      const isSameScreen = playerStore.isPlayerScreenMounted === isPlayerScreenMounted
      if (isSamePlayback() && isSameScreen && isWanted()) void tryAgain()
    },
    growingPause(tries, PAUSES),
  )
}

/**
 * For a playback that has failed. After an outage of the network it comes back by itself: it is tried again after
 * growing pauses, until it runs or the viewer moves on. No event tells when a stream can be reached again.
 */
export const tryAgainLater = (errorType: string): void => {
  isOutage = NETWORK_ERROR_TYPES.includes(errorType)
  if (isOutage && !isTryingAgain()) schedule()
}
