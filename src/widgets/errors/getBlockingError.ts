import { ErrorType } from '../../errors/ErrorType'
import { errorStore } from '../../errors/errorStore'
import { navigationServices } from '../../navigation/navigationServices'
import { isServiceScreen } from '../../navigation/screenLists'
import { AppStoreState } from '../../stores/AppStoreState'
import { store } from '../../stores/store'

/** The failure that covers the whole application now. For observers. */
export const getBlockingError = (): ErrorType.Critical | ErrorType.Offline | undefined => {
  // Read before the early return, so that they stay observed.
  navigationServices.observeScreen()
  const types = errorStore.errors.map(({ type }) => type)
  const isOfflineUse = store.appStoreState === AppStoreState.LOADED_OFFLINE
  if (types.length === 0 || isServiceScreen()) return undefined
  if (types.includes(ErrorType.Offline) && !isOfflineUse) return ErrorType.Offline
  return types.includes(ErrorType.Critical) ? ErrorType.Critical : undefined
}
