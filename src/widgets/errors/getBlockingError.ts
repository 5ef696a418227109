import { ErrorType } from '../../errors/ErrorType'
import { errorStore } from '../../errors/errorStore'
import { navigationServices } from '../../navigation/navigationServices'
import { Screens } from '../../navigation/Screens'
import { isServiceScreen } from '../../navigation/screenLists'
import { playerStore } from '../../player/PlayerStore'
import { AppStoreState } from '../../stores/AppStoreState'
import { runState } from '../../stores/runState'

const isServiceAway = (): boolean =>
  errorStore.hasError(ErrorType.Offline) && runState.appStoreState !== AppStoreState.LOADED_OFFLINE

const isPictureWatched = (): boolean =>
  navigationServices.getCurrentScreen() === Screens.PlayerScreen && playerStore.isPlaying

/** The failure that covers the whole application now. For observers. */
export const getBlockingError = (): ErrorType.Critical | ErrorType.Offline | undefined => {
  // Read before the early return, so that they stay observed.
  navigationServices.observeScreen()
  const types = errorStore.errors.map(({ type }) => type)
  if (types.length === 0 || isServiceScreen()) return undefined
  if (isServiceAway() && !isPictureWatched()) return ErrorType.Offline
  return types.includes(ErrorType.Critical) ? ErrorType.Critical : undefined
}

/** A lost service doesn't cover a picture that runs on. For observers. */
export const isOfflineUntold = (): boolean => isServiceAway() && isPictureWatched()
