import { useState } from 'react'
import { isInternetReachable } from '../../environment/isInternetReachable'
import { ErrorType } from '../../errors/ErrorType'
import { WAIT_TIME_WHEN_USER_CAN_RETRY_MS } from '../../errors/errorConstants'
import { errorStore } from '../../errors/errorStore'
import { goOffline } from '../../errors/goOffline'
import { sleep } from '../../localization/time'
import { reloadPlayerWithExistingAsset } from '../../player/control/reloadPlayerWithExistingAsset'
import { errorButtonIds } from './errorButtonIds'
import { getErrorTheme } from './getErrorTheme'

export const useNoConnectionErrorModal = () => {
  const [retrying, setRetrying] = useState(false)

  const retryConnection = async () => {
    if (retrying) return
    setRetrying(true)
    if (await isInternetReachable()) {
      // The viewer may have left during the check.
      if (!errorStore.hasError(ErrorType.PlayerNoConnectionError)) return
      void reloadPlayerWithExistingAsset()
      errorStore.clearErrors(ErrorType.PlayerNoConnectionError)
      return
    }
    await sleep(WAIT_TIME_WHEN_USER_CAN_RETRY_MS)
    setRetrying(false)
  }

  return {
    retrying,
    retryConnection,
    theme: getErrorTheme(),
    goOfflinePress: goOffline,
    tryAgainFocusableId: errorButtonIds.tryAgain,
    goOfflineFocusableId: errorButtonIds.goOffline,
  }
}
