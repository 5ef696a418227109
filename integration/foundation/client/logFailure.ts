import { type MonoTypeOperatorFunction, tap } from 'rxjs'
import { maskSecrets } from '../privacy/mask'

/** Writes a failure to the console, without its secrets, and passes it on. */
export const logFailure = <T>(level: 'warn' | 'error' = 'error'): MonoTypeOperatorFunction<T> =>
  tap({ error: failure => console[level](maskSecrets(failure)) })
