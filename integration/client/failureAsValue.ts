import { catchError, type OperatorFunction, of, pipe } from 'rxjs'
import { logFailure } from './logFailure'

/** Logs a failure and gives it as the stream's value: callers tell a reply from an error by its class. */
export const failureAsValue = <T>(): OperatorFunction<T, T | Error> =>
  pipe(
    logFailure<T>(),
    catchError(failure => of(failure instanceof Error ? failure : new Error(String(failure)))),
  )
