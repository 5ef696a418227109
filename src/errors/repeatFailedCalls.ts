import { appStore } from '../../integration'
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

/** The service answers again: takes the message away and catches up on what has failed meanwhile. */
export const recoverFromOffline = async (): Promise<void> => {
  const shown = getShown(ErrorType.Offline)
  // A call that fails again adds an error of its own.
  await Promise.all(shown.map(error => findCall(error)?.onRetry()))
  errorStore.removeErrors(shown)
  await appStore.missingLoads.retryAll()
}
