import type { ErrorCallback, SuccessCallback } from './androidLibraries'

/** Hands a native answer to the callback pair that the libraries' callers pass. */
export const callBack = <T>(answer: Promise<T>, onError: ErrorCallback, onSuccess: SuccessCallback<T>): void => {
  answer.then(onSuccess, error => onError(error instanceof Error ? error.message : String(error)))
}

/** A browser stand-in for a native method that always succeeds, asynchronously as on a device. */
export const answerWith =
  <T>(read: () => T) =>
  (onError: ErrorCallback, onSuccess: SuccessCallback<T>): void =>
    callBack(Promise.resolve().then(read), onError, onSuccess)
