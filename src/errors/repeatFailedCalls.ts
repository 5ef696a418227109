import { type ApplicationParameters, appStore, serviceReturn } from '@integration'
import { sleep } from '@/localization/time'
import { noop } from '@/utils/noop'
import { ErrorType } from './ErrorType'
import { type ErrorRecord, errorStore } from './errorStore'

/** Whoever waits for a slow read sees its page load rather than the message. */
const LONGEST_REPEAT_MS = 10_000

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

/** Boots once more after a failed boot. The screen that says so stays until it has succeeded. */
const startAgain = async (): Promise<boolean> => {
  if (appStore.isBooting) return false
  await appStore.init(appStore.params as ApplicationParameters).catch(noop)
  return appStore.isReady
}

/**
 * The service answers again: the reads that wait for it go on, the message about the lost connection closes, and what
 * has failed meanwhile is caught up on. False while something fails; then the message stays.
 */
export const goOnAfterOutage = async (): Promise<boolean> => {
  const shown = getShown(ErrorType.Offline)
  if (!appStore.isReady && !(await startAgain())) return false
  // A call that fails again adds an error of its own, also after the message has closed.
  await Promise.race([Promise.all(shown.map(error => findCall(error)?.onRetry())), sleep(LONGEST_REPEAT_MS)])
  errorStore.removeErrors(shown)
  if (errorStore.hasError(ErrorType.Offline)) return false
  await appStore.missingLoads.retryAll()
  return true
}

/** For a viewer who presses "Try again". */
export const recoverFromOffline = async (): Promise<boolean> =>
  (await serviceReturn.look()) && (await goOnAfterOutage())
