import { type Observable, throwError, timeout } from 'rxjs'
import { RevudaClientException } from '../../../service-client/core/exceptions'
import { NETWORK_ERROR } from '../constants/errorCodes'
import { QeLConfig } from './QeLConfig'

const DEFAULT_TIMEOUT_MS = 10_000

/**
 * Calls of the service have no time limit of their own. With this one, a late answer counts as a lost network.
 * `exchanges` is the number of requests that the call may consist of; each gets the configured time-out.
 */
export const withTimeLimit = <T>(replies: Observable<T>, exchanges = 1): Observable<T> =>
  replies.pipe(
    timeout({
      first: exchanges * (QeLConfig('requestTimeout') || DEFAULT_TIMEOUT_MS),
      with: () => throwError(() => new RevudaClientException(NETWORK_ERROR, 'Error connecting to server')),
    }),
  )
