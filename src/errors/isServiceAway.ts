import { ErrorType } from './ErrorType'
import { errorStore } from './errorStore'

/**
 * The service has left a call without an answer, and hasn't answered since. Observable. Whether the viewer is told is
 * another question: nothing covers a picture for it.
 */
export const isServiceAway = (): boolean => errorStore.hasError(ErrorType.Offline)
