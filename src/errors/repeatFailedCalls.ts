import { appStore, isServiceUp } from '../../integration'
import { ErrorType } from './ErrorType'
import { type ErrorRecord, errorStore } from './errorStore'

const findCall = ({ failureId }: ErrorRecord) =>
  failureId === undefined ? undefined : appStore.apiError?.get(failureId)

const getShown = (type: ErrorType) => errorStore.errors.filter(error => error.type === type)

/** Whether the call has succeeded now. */
const repeat = async (error: ErrorRecord): Promise<boolean> => {
  const call = findCall(error)
  // What the application store has failed at concerns everything, so it begins anew as a whole.
  if (!call || call.actionName.startsWith('AppStore.')) return false
  await call.onRetry()
  if (appStore.apiError?.has(call.id)) return false
  errorStore.removeErrors([error])
  return true
}

/** Repeats the calls that errors of this kind are shown for; their callers go on. False when only a restart helps. */
export const repeatFailedCalls = async (type: ErrorType): Promise<boolean> =>
  (await Promise.all(getShown(type).map(repeat))).every(Boolean)

/**
 * Asks the service with one small request. Once it answers, the reads that wait for it go on, the message closes, and
 * what has failed meanwhile is caught up on. False while it doesn't answer; then the message stays.
 */
export const recoverFromOffline = async (): Promise<boolean> => {
  if (!(await isServiceUp())) return false
  const shown = getShown(ErrorType.Offline)
  // A call that fails again adds an error of its own.
  await Promise.all(shown.map(error => findCall(error)?.onRetry()))
  errorStore.removeErrors(shown)
  if (errorStore.hasError(ErrorType.Offline)) return false
  await appStore.missingLoads.retryAll()
  return true
}
