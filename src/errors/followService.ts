import { appStore } from '@integration'
import { reaction } from 'mobx'
import { AppStoreState } from '@/stores/AppStoreState'
import { runState } from '@/stores/runState'
import { ErrorType } from './ErrorType'
import { errorStore } from './errorStore'
import { handleNetworkError, isStarting } from './handleVORDALError'
import { isServiceAway } from './isServiceAway'
import { startAgain } from './startAgain'

/** Once the service answers again, what has failed meanwhile is caught up on. */
const goOn = () => {
  // The offline screens have a way on of their own.
  if (runState.appStoreState !== AppStoreState.LOADED) return
  if (appStore.isReady) void appStore.missingLoads.retryAll()
  else void startAgain()
}

/** Tells the viewer while the service is away; a start is a matter of its own. Returns the disposer. */
export const followService = (): (() => void) =>
  reaction(
    () => isServiceAway() && !isStarting(),
    isTold => {
      if (isTold) return handleNetworkError()
      errorStore.clearErrors(ErrorType.Offline)
      if (!isServiceAway()) goOn()
    },
    // The views may have begun anew, as on Android, and the record of before would outlast its reason.
    { fireImmediately: true },
  )
