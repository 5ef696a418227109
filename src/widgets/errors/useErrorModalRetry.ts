import { useState } from 'react'
import type { ErrorType } from '../../errors/ErrorType'
import { repeatFailedCalls } from '../../errors/repeatFailedCalls'
import { restartApp } from '../../platform/restart/restartApp'
import { errorButtonIds } from './errorButtonIds'

/** "Try again": repeats the calls that have failed, and restarts the application only if that doesn't help. */
export const useErrorModalRetry = (type?: ErrorType) => {
  const [retrying, setRetrying] = useState(false)
  const onTryAgain = async () => {
    if (retrying) return
    setRetrying(true)
    if (type && (await repeatFailedCalls(type))) setRetrying(false)
    else restartApp()
  }
  return { retrying, onTryAgain, focusableIds: errorButtonIds }
}
