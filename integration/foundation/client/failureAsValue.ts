import { catchError, type OperatorFunction, of, pipe } from 'rxjs'
import { logFailure } from './logFailure'

/** Gives a failure as the stream's value: callers tell a reply from an error by its class. */
export const unloggedFailureAsValue = <T>(): OperatorFunction<T, T | Error> =>
  catchError(failure => of(failure instanceof Error ? failure : new Error(String(failure))))

/** The same, with a line on the console. */
export const failureAsValue = <T>(level?: 'warn' | 'error'): OperatorFunction<T, T | Error> =>
  pipe(logFailure<T>(level), unloggedFailureAsValue())
