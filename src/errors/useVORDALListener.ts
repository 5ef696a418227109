import { type ApiErrorEntry, appStore, ErrorPriority, isAnswer, serviceReturn } from '@integration'
import { reaction } from 'mobx'
import { useRunOnMount } from '@/hooks/useRunOnMount'
import { i18n } from '@/localization/i18n'
import { AppStoreState } from '@/stores/AppStoreState'
import { runState } from '@/stores/runState'
import { ErrorType } from './ErrorType'
import { errorStore } from './errorStore'
import { followService } from './followService'
import { handleHighPriorityErrors, handleVORDALError, isStarting, logFailure } from './handleVORDALError'

/** Whether a blocking error offers to repeat the call. */
const isRetryOffered = (failureId: number): boolean => errorStore.errors.some(error => error.failureId === failureId)

/** A device that the service won't register is signed out again. Tells the viewer why they are back at the start. */
const explainRefusal = ({ actionName }: ApiErrorEntry) => {
  if (actionName !== 'DeviceStore.addDevice' || !appStore.loginStore.isAnonymous) return
  errorStore.addError({ type: ErrorType.ActionCanNotBeCompleted, errorTitle: i18n.t('page.Login.deviceRefused') })
}

/** Its screen tells a failed change, and a start is a matter of its own. */
const isUnanswered = ({ code, isToldByScreen }: ApiErrorEntry): boolean =>
  code !== undefined && !isAnswer(String(code)) && !isToldByScreen && !isStarting()

/**
 * What gives no answer is a part of the service, unless a look gets none either. A read waits for a service that is away.
 * Otherwise it is repeated once, as the gap may have been a moment's, and then its page says what is missing.
 */
const routeUnanswered = async (failure: ApiErrorEntry) => {
  const { id, type, reads, retryAttempts, onRetry } = failure
  logFailure(failure)
  const canWait = reads && runState.appStoreState !== AppStoreState.LOADED_OFFLINE
  if (!canWait) queueMicrotask(() => appStore.clearApiError(id))
  const isUp = await serviceReturn.look()
  if (!canWait) {
    if (isUp && type === ErrorPriority.high) handleHighPriorityErrors({ ...failure, reads: false })
    return
  }
  if (!isUp) await serviceReturn.whenBack()
  if (isUp && retryAttempts > 1) appStore.clearApiError(id)
  else if (appStore.apiError?.has(id)) await onRetry()
}

/** Any other failed call waits only for a "try again" that the viewer can press. */
const route = (failure: ApiErrorEntry) => {
  handleVORDALError(failure)
  explainRefusal(failure)
  queueMicrotask(() => isRetryOffered(failure.id) || appStore.clearApiError(failure.id))
}

/**
 * Routes each failed call of the integration layer, until the returned function is called. A call that doesn't go on
 * waiting fails its caller, once the views that recognise it have seen it.
 */
export const routeFailures = (): (() => void) => {
  const stopFollowing = followService()
  const stopRouting = reaction(
    () => appStore.apiError,
    (failures, earlier) => {
      for (const failure of failures?.values() ?? []) {
        if (earlier?.get(failure.id) === failure) continue
        if (isUnanswered(failure)) void routeUnanswered(failure)
        else route(failure)
      }
    },
  )
  return () => {
    stopFollowing()
    stopRouting()
  }
}

export const useVORDALListener = (): void => useRunOnMount(routeFailures)
