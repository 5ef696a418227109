import { serviceReturn } from '@integration'
import { useState } from 'react'
import { ErrorType } from '@/errors/ErrorType'
import { WAIT_TIME_WHEN_USER_CAN_RETRY_MS } from '@/errors/errorConstants'
import { repeatFailedCalls } from '@/errors/repeatFailedCalls'
import { sleep } from '@/localization/time'
import { restartApp } from '@/platform/restart/restartApp'
import { errorButtonIds } from './errorButtonIds'

/**
 * "Try again": repeats the reads that have failed, and restarts the application only if that doesn't help. A lost
 * connection is no reason to restart: the message stays until the service answers.
 */
export const useErrorModalRetry = (type?: ErrorType) => {
  const [retrying, setRetrying] = useState(false)
  const onTryAgain = async () => {
    if (retrying) return
    setRetrying(true)
    const isOffline = type === ErrorType.Offline
    if (isOffline && !(await serviceReturn.look())) await sleep(WAIT_TIME_WHEN_USER_CAN_RETRY_MS)
    if (isOffline || (type && (await repeatFailedCalls(type)))) setRetrying(false)
    else restartApp()
  }
  return { retrying, onTryAgain, focusableIds: errorButtonIds }
}
