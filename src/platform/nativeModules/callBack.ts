import type { ErrorCallback, SuccessCallback } from './androidLibraries'

/** Hands a native answer to the callback pair that the libraries' callers pass. */
export const callBack = <T>(answer: Promise<T>, onError: ErrorCallback, onSuccess: SuccessCallback<T>): void => {
  answer.then(onSuccess, error => onError(error instanceof Error ? error.message : String(error)))
}

/** A method of a scripted library that always has an answer. Callers rely on getting it later, as from a device. */
export const answerWith =
  <T>(read: () => T) =>
  (onError: ErrorCallback, onSuccess: SuccessCallback<T>): void =>
    callBack(Promise.resolve().then(read), onError, onSuccess)
