import { observer } from 'mobx-react-lite'
import { ErrorType } from '../../errors/ErrorType'
import { errorStore } from '../../errors/errorStore'
import { isServiceScreen } from '../../navigation/screenLists'
import { AppStoreState } from '../../stores/AppStoreState'
import { store } from '../../stores/store'
import { ErrorModalCriticalError } from './global/ErrorModalCriticalError'
import { ErrorModalCriticalOffline } from './global/ErrorModalCriticalOffline'

/** Blocks the application after a failure that only a restart mends. */
export const GlobalErrors = observer(() => {
  // Read before the early return, so that they stay observed. Every new record counts: the screen isn't observable.
  const types = errorStore.errors.map(({ type }) => type)
  const isOfflineUse = store.appStoreState === AppStoreState.LOADED_OFFLINE
  if (types.length === 0 || isServiceScreen()) return null
  if (types.includes(ErrorType.Offline) && !isOfflineUse) return <ErrorModalCriticalOffline />
  return types.includes(ErrorType.Critical) ? <ErrorModalCriticalError /> : null
})
