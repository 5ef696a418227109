import { firstValueFrom, type Observable } from 'rxjs'
import { withTimeLimit } from './withTimeLimit'

/** The call itself and, when the session has expired, the two that renew it and the call once more. */
const EXCHANGES = 4

/**
 * The first value of a service call, or nothing when it ends without one. Fails when the service stays silent: a
 * viewer may be waiting.
 */
export const firstValue = <T>(stream: Observable<T>): Promise<T | undefined> =>
  firstValueFrom(withTimeLimit(stream, EXCHANGES), { defaultValue: undefined })
