import type { Observable } from 'rxjs'
import { firstValue } from './firstValue'
import { withTimeLimit } from './withTimeLimit'

/** The call itself and, when the session has expired, the two that renew it and the call once more. */
const EXCHANGES = 4

/**
 * The first value of a service call; fails when the service stays silent. Every promise of a service call waits like
 * this, or a viewer could wait for ever. Only payments take their time.
 */
export const firstValueInTime = <T>(stream: Observable<T>) => firstValue(withTimeLimit(stream, EXCHANGES))
