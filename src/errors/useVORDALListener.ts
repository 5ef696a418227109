import { type ApiErrorEntry, appStore } from '@integration'
import { reaction } from 'mobx'
import { useRunOnMount } from '@/hooks/useRunOnMount'
import { i18n } from '@/localization/i18n'
import { ErrorType } from './ErrorType'
import { errorStore } from './errorStore'
import { handleVORDALError } from './handleVORDALError'

/** Whether a blocking error offers to repeat the call. */
const isRetryOffered = (failureId: number): boolean => errorStore.errors.some(error => error.failureId === failureId)

/** A device that the service won't register is signed out again. Tells the viewer why they are back at the start. */
const explainRefusal = ({ actionName }: ApiErrorEntry) => {
  if (actionName !== 'DeviceStore.addDevice' || !appStore.loginStore.isAnonymous) return
  errorStore.addError({ type: ErrorType.ActionCanNotBeCompleted, errorTitle: i18n.t('page.Login.deviceRefused') })
}

/**
 * Routes each failed call of the integration layer, until the returned function is called. A call goes on waiting only
 * for a "try again" that the viewer can press; any other fails its caller, once the views that recognise it have seen it.
 */
export const routeFailures = (): (() => void) =>
  reaction(
    () => appStore.apiError,
    (failures, earlier) => {
      for (const failure of failures?.values() ?? []) {
        if (earlier?.get(failure.id) === failure) continue
        handleVORDALError(failure)
        explainRefusal(failure)
        queueMicrotask(() => isRetryOffered(failure.id) || appStore.clearApiError(failure.id))
      }
    },
  )

export const useVORDALListener = (): void => useRunOnMount(routeFailures)
