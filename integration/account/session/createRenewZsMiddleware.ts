import { catchError, defer, from, type Observable, switchMap, tap, throwError } from 'rxjs'
import { AppTokenStartSessionAction } from '../../../service-client/actions/apptoken'
import { OttUserAnonymousLoginAction } from '../../../service-client/actions/ottuser'
import { RevudaAPIException } from '../../../service-client/core/exceptions'
import { stores } from '../../container'
import { QeLConfig } from '../../foundation/client/QeLConfig'
import { type Middleware, revudaClient } from '../../foundation/client/revudaClient'
import { HouseholdDeviceGetErrorCodeEnum } from '../../foundation/constants/errorCodes'
import { codeOf } from '../../foundation/errors/codeOf'
import { markFailedAfterRenewal, needsNewSession } from '../../foundation/errors/expiredSession'
import { QelError } from '../../foundation/errors/QelError'
import { maskSecrets } from '../../foundation/privacy/mask'
import type { LoginStore } from './LoginStore'
import { areCredentialsRefused } from './storedCredentials'

type RenewingStore = Pick<
  LoginStore,
  'getNewZs' | 'updateAccessToken' | 'logoutUser' | 'loginSilentUser' | 'isSilentLogin'
> &
  Partial<Pick<LoginStore, 'isAnonymous' | 'isSessionEnded' | 'watchViewer'>>

const { ExpiredZs } = HouseholdDeviceGetErrorCodeEnum

const sessionEnded = () => new RevudaAPIException('The session has ended', ExpiredZs)

const obtainZs = async (store: RenewingStore) => {
  const expired = QeLConfig('zs')
  let failure: unknown = new QelError('The service opened no new session')
  try {
    if (await store.getNewZs()) return
  } catch (error) {
    failure = error
  }
  const zs = QeLConfig('zs')
  // A sign-in during the renewal has made a valid session, even if the renewal failed.
  if (!zs || zs === expired) throw failure
}

const refreshPurchases = async (store: RenewingStore) => {
  try {
    await store.updateAccessToken()
    await stores.transactionStore.loadMainSubscriptions()
  } catch (error) {
    console.error('Invalid access token', maskSecrets(error))
  }
}

const signOut = async (store: RenewingStore) => {
  stores.errorStore.clearAllApiError()
  store.isSessionEnded = true
  await store.logoutUser(false)
  // The reboot may have signed the device in already.
  if (store.isSilentLogin && store.isAnonymous !== false) await store.loginSilentUser()
}

/**
 * Renews an expired session in the background: holds requests back meanwhile, then sends them and the failed ones
 * with the new token. A request is only ever sent for the viewer who made it.
 */
export const createRenewZsMiddleware = (store: RenewingStore): Middleware => {
  /** The running renewal, which has a time limit. Every request but its own waits for it. */
  let renewal: Promise<unknown> | undefined
  /** The token that the service refused to renew, while its sign-out runs. */
  let endedZs: string | undefined

  const watchViewer = () => store.watchViewer?.() ?? (() => true)

  const renew = () => {
    if (renewal) return renewal
    const isSameViewer = watchViewer()
    const expired = QeLConfig('zs')
    let isRefused = false
    const running = obtainZs(store)
      .catch(failure => {
        isRefused = areCredentialsRefused(failure)
        if (isRefused) throw sessionEnded()
        // The next request tries again, and the callers of these hear of the failure.
        if (codeOf(failure) === ExpiredZs) markFailedAfterRenewal(failure)
        throw failure
      })
      .finally(() => {
        renewal = undefined
      })
    renewal = running
    running.then(
      () => (isSameViewer() ? refreshPurchases(store) : undefined),
      async () => {
        if (!isRefused || !isSameViewer()) return
        endedZs = expired
        // A failed sign-out has its own entry in the error store.
        await signOut(store).catch(() => {})
        endedZs = undefined
      },
    )
    return running
  }

  return (request, ...args) => {
    const [action] = args
    if (action instanceof OttUserAnonymousLoginAction || action instanceof AppTokenStartSessionAction)
      return replies => replies

    const isSameViewer = watchViewer()

    /** Sends the same action with the current token. */
    const sendAgain = () => {
      if (!isSameViewer()) return throwError(sessionEnded)
      revudaClient()
      return request(...args)
    }

    const replay = () => sendAgain().pipe(tap({ error: error => isSameViewer() && markFailedAfterRenewal(error) }))

    const renewIfExpired = (replies: Observable<unknown>): Observable<unknown> => {
      const usedZs = QeLConfig('zs')
      return replies.pipe(
        catchError(failure => {
          if (!needsNewSession(codeOf(failure)) || !isSameViewer()) throw failure
          if (!renewal) {
            const zs = QeLConfig('zs')
            // Another request's renewal finished before this reply came.
            if (zs && zs !== usedZs) return renewIfExpired(sendAgain())
            if (usedZs && usedZs === endedZs) throw failure
          }
          return from(renew()).pipe(switchMap(replay))
        }),
      )
    }

    return replies => {
      const renewed = renewIfExpired(replies)
      return defer(() => (renewal ? from(renewal).pipe(switchMap(() => renewIfExpired(sendAgain()))) : renewed))
    }
  }
}
