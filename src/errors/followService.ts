import { appStore } from '@integration'
import { reaction } from 'mobx'
import { AppStoreState } from '@/stores/AppStoreState'
import { runState } from '@/stores/runState'
import { ErrorType } from './ErrorType'
import { errorStore } from './errorStore'
import { handleNetworkError } from './handleVORDALError'
import { isServiceAway } from './isServiceAway'
import { startAgain } from './startAgain'

/** Once the service answers again, the message closes, and what has failed meanwhile is caught up on. */
const goOn = () => {
  errorStore.clearErrors(ErrorType.Offline)
  if (appStore.isReady) void appStore.missingLoads.retryAll()
  else void startAgain()
}

/** Tells the viewer of a running application while the service is away. Returns the disposer. */
export const followService = (): (() => void) =>
  reaction(
    () => runState.appStoreState === AppStoreState.LOADED && isServiceAway(),
    isTold => {
      if (isTold) handleNetworkError()
      else if (!isServiceAway()) goOn()
    },
  )
