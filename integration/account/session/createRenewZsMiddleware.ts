import { catchError, defer, from, type Observable, switchMap } from 'rxjs'
import { RevudaAPIException } from '../../../service-client'
import { AppTokenStartSessionAction } from '../../../service-client/actions/apptoken'
import { OttUserAnonymousLoginAction } from '../../../service-client/actions/ottuser'
import { stores } from '../../container'
import { QeLConfig } from '../../foundation/client/QeLConfig'
import { type Middleware, revudaClient } from '../../foundation/client/revudaClient'
import { HouseholdDeviceGetErrorCodeEnum } from '../../foundation/constants/errorCodes'
import { codeOf } from '../../foundation/errors/codeOf'
import { maskSecrets } from '../../foundation/privacy/mask'
import { laterStore } from '../../laterStores'
import type { LoginStore } from './LoginStore'

type RenewingStore = Pick<
  LoginStore,
  'getNewZs' | 'updateAccessToken' | 'logoutUser' | 'loginSilentUser' | 'isSilentLogin'
> & { isAnonymous?: boolean }

const { ExpiredZs } = HouseholdDeviceGetErrorCodeEnum

/** The one renewal that runs. Every request but the renewal's own waits for it. */
let renewal: Promise<unknown> | undefined
/** The session that is being left, as the service won't renew it: its last requests have nothing to wait for. */
let endedZs: string | undefined

/** Signs nobody out: the next request tries again. */
const isNetworkLost = (error: unknown) => codeOf(error)?.startsWith('client::')

const obtainZs = async (store: RenewingStore) => {
  const expired = QeLConfig('zs')
  try {
    if (await store.getNewZs()) return
  } catch (error) {
    if (isNetworkLost(error)) throw error
  }
  const zs = QeLConfig('zs')
  // A viewer who has signed in meanwhile has a session, whatever became of the old one.
  if (!zs || zs === expired) throw new RevudaAPIException('The session has ended', ExpiredZs)
}

const refreshPurchases = async (store: RenewingStore) => {
  try {
    await store.updateAccessToken()
    await laterStore('transactionStore')?.loadMainSubscriptions()
  } catch (error) {
    console.error('Invalid access token', maskSecrets(error))
  }
}

/** Store calls that failed with the session wait for a viewer who will never see them: they fail now. */
const endExpiredCalls = () => {
  const { errorStore } = stores
  for (const { id, code } of errorStore.innerApiError?.values() ?? [])
    if (code === ExpiredZs) errorStore.clearApiError(id)
}

const leave = async (store: RenewingStore) => {
  stores.errorStore.clearAllApiError()
  await store.logoutUser(false)
  endExpiredCalls()
  // The restart may have signed the device in already.
  if (store.isSilentLogin && store.isAnonymous !== false) await store.loginSilentUser()
}

const renew = (store: RenewingStore) => {
  if (renewal) return renewal
  const expired = QeLConfig('zs')
  const running = obtainZs(store).finally(() => {
    renewal = undefined
  })
  renewal = running
  running.then(
    () => refreshPurchases(store),
    async error => {
      if (isNetworkLost(error)) return
      endedZs = expired
      // Its own failures wait in the error store for the viewer.
      await leave(store).catch(() => {})
      endedZs = undefined
    },
  )
  return running
}

/**
 * Renews an expired session without the viewer: holds requests back meanwhile, and sends them and those that failed
 * with the new token. No request waits for longer than the renewal, which has a time limit.
 */
export const createRenewZsMiddleware =
  (store: RenewingStore): Middleware =>
  (request, ...args) => {
    const [action] = args
    if (action instanceof OttUserAnonymousLoginAction || action instanceof AppTokenStartSessionAction)
      return replies => replies

    /** The same action, with the token of this moment. */
    const sendAgain = () => {
      revudaClient()
      return request(...args)
    }

    const renewIfExpired = (replies: Observable<unknown>): Observable<unknown> => {
      const usedZs = QeLConfig('zs')
      return replies.pipe(
        catchError(failure => {
          if (codeOf(failure) !== ExpiredZs) throw failure
          if (!renewal) {
            const zs = QeLConfig('zs')
            // Another request's renewal was faster than this answer.
            if (zs && zs !== usedZs) return renewIfExpired(sendAgain())
            if (usedZs && usedZs === endedZs) throw failure
          }
          return from(renew(store)).pipe(switchMap(sendAgain))
        }),
      )
    }

    return replies => {
      const renewed = renewIfExpired(replies)
      return defer(() => (renewal ? from(renewal).pipe(switchMap(() => renewIfExpired(sendAgain()))) : renewed))
    }
  }
