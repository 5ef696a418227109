import { type MonoTypeOperatorFunction, retry, tap, timer } from 'rxjs'

export const IMPORT_PAUSE_MS = 2000
const MAX_TRIES = 5

/** Subscribes again after a pause, and in the end fails with the last error. */
export const retryAfterPause = <T>(...details: unknown[]): MonoTypeOperatorFunction<T> =>
  retry({
    count: MAX_TRIES - 1,
    delay: () => timer(IMPORT_PAUSE_MS).pipe(tap(() => console.info('retrying...', ...details))),
  })
