import { firstValueFrom, type Observable } from 'rxjs'
import { withTimeLimit } from './withTimeLimit'

/** The request, two more to renew an expired session, and the replay. */
const EXCHANGES = 4

/**
 * The first value of a service call, or nothing when it ends without one. Fails when the service stays silent: a
 * viewer may be waiting.
 */
export const firstValue = <T>(stream: Observable<T>): Promise<T | undefined> =>
  firstValueFrom(withTimeLimit(stream, EXCHANGES), { defaultValue: undefined })
