import { type Observable, throwError, timeout } from 'rxjs'
import { RevudaClientException } from '../../service-client/core/exceptions'
import { QeLConfig } from './QeLConfig'

const DEFAULT_TIMEOUT_MS = 10_000

/**
 * Calls of the service have no time limit of their own. Whoever holds others back, as boot and session
 * renewal do, gives its calls this one; a late answer counts as a lost network. `exchanges` is how many may stand
 * behind the call.
 */
export const withTimeLimit = <T>(replies: Observable<T>, exchanges = 1): Observable<T> =>
  replies.pipe(
    timeout({
      first: exchanges * (QeLConfig('requestTimeout') || DEFAULT_TIMEOUT_MS),
      with: () =>
        throwError(() => new RevudaClientException('client::request-network-error', 'Error connecting to server')),
    }),
  )
