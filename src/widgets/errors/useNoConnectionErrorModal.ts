import { useState } from 'react'
import { WAIT_TIME_WHEN_USER_CAN_RETRY_MS } from '@/errors/errorConstants'
import { goOffline } from '@/errors/goOffline'
import { sleep } from '@/localization/time'
import { checkConnection } from '@/stores/checkConnection'
import { errorButtonIds } from './errorButtonIds'
import { getErrorTheme } from './getErrorTheme'

export const useNoConnectionErrorModal = () => {
  const [retrying, setRetrying] = useState(false)

  const retryConnection = async () => {
    if (retrying) return
    setRetrying(true)
    // With the connection the picture comes back, and the message goes.
    if (!(await checkConnection())) await sleep(WAIT_TIME_WHEN_USER_CAN_RETRY_MS)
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
