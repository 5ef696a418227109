import type { Observable } from 'rxjs'
import { firstValue } from './firstValue'
import { withTimeLimit } from './withTimeLimit'

/** The call itself and, when the session has expired, the two that renew it and the call once more. */
const EXCHANGES = 4

/** The first value of a service call that a viewer waits for; fails when the service stays silent. */
export const firstValueInTime = <T>(stream: Observable<T>) => firstValue(withTimeLimit(stream, EXCHANGES))
