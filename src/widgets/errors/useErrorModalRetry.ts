import { useState } from 'react'
import { restartApp } from '../../platform/restart/restartApp'
import { errorButtonIds } from './errorButtonIds'

/** "Try again" by a restart. However often it is pressed, the application restarts once. */
export const useErrorModalRetry = () => {
  const [retrying, setRetrying] = useState(false)
  const onTryAgain = () => {
    if (retrying) return
    setRetrying(true)
    restartApp()
  }
  return { retrying, onTryAgain, focusableIds: errorButtonIds }
}
