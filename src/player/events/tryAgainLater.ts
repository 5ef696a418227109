import { reconnectPause } from '../../environment/reconnectPause'
import { ErrorType } from '../../errors/ErrorType'
import { errorStore } from '../../errors/errorStore'
import { navigationServices } from '../../navigation/navigationServices'
import { Screens } from '../../navigation/Screens'
import { appStateStore } from '../../stores/appStateStore'
import { playRequests } from '../control/playRequests'
import { reloadPlayerWithExistingAsset } from '../control/reloadPlayerWithExistingAsset'
import { playerStore } from '../PlayerStore'
import { isPlayerAssetRestricted } from '../playerRestriction'

/** Of a stream and of the service. */
const NETWORK_ERROR_TYPES = ['IO_ERROR', 'RequestError']

let isOutage = false
/** Whether the current load is a try after an outage. */
let isTrying = () => false
let tries = 0
let timer: ReturnType<typeof setTimeout> | undefined

/** Nobody waits for a paused picture, and a locked one needs its PIN. */
const isWanted = (): boolean => {
  const { asset, isPlaying, isPaused, isPlayerInLoadingState } = playerStore
  if (!asset || isPlaying || isPaused || isPlayerInLoadingState || isPlayerAssetRestricted()) return false
  return appStateStore.appState !== 'background'
}

const tryAgain = async (): Promise<void> => {
  const outcome = reloadPlayerWithExistingAsset()
  const isSamePlayback = playRequests.watch()
  isTrying = isSamePlayback
  const isBack = await outcome
  if (!isSamePlayback()) return
  isTrying = () => false
  if (isBack) {
    tries = 0
    errorStore.clearErrors(ErrorType.PlayerError)
  } else if (isOutage) schedule()
}

const schedule = (): void => {
  const screen = navigationServices.getCurrentScreen()
  const isSamePlayback = playRequests.watch()
  clearTimeout(timer)
  // The home page looks after its channel itself.
  if (screen === Screens.BaseScreen) return
  tries += 1
  timer = setTimeout(() => {
    if (isSamePlayback() && navigationServices.getCurrentScreen() === screen && isWanted()) void tryAgain()
  }, reconnectPause(tries))
}

/**
 * For a playback that has failed. After an outage of the network it comes back by itself: it is tried again after
 * growing pauses, until it runs or the viewer moves on. No event tells when a stream can be reached again.
 */
export const tryAgainLater = (errorType: string): void => {
  isOutage = NETWORK_ERROR_TYPES.includes(errorType)
  if (isOutage && !isTrying()) schedule()
}
