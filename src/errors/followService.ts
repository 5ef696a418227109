import { appStore } from '@integration'
import { reaction } from 'mobx'
import { AppStoreState } from '@/stores/AppStoreState'
import { runState } from '@/stores/runState'
import { ErrorType } from './ErrorType'
import { errorStore } from './errorStore'
import { handleNetworkError, isStarting } from './handleVORDALError'
import { isServiceAway } from './isServiceAway'
import { startAgain } from './startAgain'

/** Once the service answers again, the message closes, and what has failed meanwhile is caught up on. */
const goOn = () => {
  errorStore.clearErrors(ErrorType.Offline)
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
      if (isTold) handleNetworkError()
      else if (!isServiceAway()) goOn()
    },
  )
