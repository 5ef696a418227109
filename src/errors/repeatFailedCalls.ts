import { appStore } from '@integration'
import type { ErrorType } from './ErrorType'
import { type ErrorRecord, errorStore } from './errorStore'

/** Whether the call has succeeded now. */
const repeat = async (error: ErrorRecord): Promise<boolean> => {
  const call = error.failureId === undefined ? undefined : appStore.apiError?.get(error.failureId)
  // What the application store has failed at concerns everything, so it begins anew as a whole.
  if (!call || call.actionName.startsWith('AppStore.')) return false
  await call.onRetry()
  if (appStore.apiError?.has(call.id)) return false
  errorStore.removeErrors([error])
  return true
}

/** Repeats the calls that errors of this kind are shown for; their callers go on. False when only a restart helps. */
export const repeatFailedCalls = async (type: ErrorType): Promise<boolean> =>
  (await Promise.all(errorStore.errors.filter(error => error.type === type).map(repeat))).every(Boolean)
