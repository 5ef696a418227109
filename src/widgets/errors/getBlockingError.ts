import { ErrorType } from '@/errors/ErrorType'
import { errorStore } from '@/errors/errorStore'
import { navigationServices } from '@/navigation/navigationServices'
import { isServiceScreen } from '@/navigation/screenLists'
import { isPictureInFront } from '@/player/isPictureSeen'
import { AppStoreState } from '@/stores/AppStoreState'
import { runState } from '@/stores/runState'

/** The failure that covers the whole application now. For observers. */
export const getBlockingError = (): ErrorType.Critical | ErrorType.Offline | undefined => {
  // Read before the early return, so that they stay observed.
  navigationServices.observeScreen()
  const types = errorStore.errors.map(({ type }) => type)
  if (types.length === 0 || isServiceScreen()) return undefined
  const isOfflineUse = runState.appStoreState === AppStoreState.LOADED_OFFLINE
  // A lost service doesn't cover a picture.
  if (types.includes(ErrorType.Offline) && !isOfflineUse && !isPictureInFront()) return ErrorType.Offline
  return types.includes(ErrorType.Critical) ? ErrorType.Critical : undefined
}
