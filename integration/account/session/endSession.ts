import { runInAction } from 'mobx'
import type { Observable } from 'rxjs'
import { stores } from '../../container'
import { vordalGetLocalCache } from '../../foundation/cache/localCache'
import { firstValue } from '../../foundation/client/firstValue'
import { qelUpdateConfig } from '../../foundation/client/QeLConfig'
import { withTimeLimit } from '../../foundation/client/withTimeLimit'
import { featureEnabler } from '../../foundation/flags/featureEnabler'
import { maskSecrets } from '../../foundation/privacy/mask'
import { SUBSCRIPTION_SETS_KEY } from '../commerce/SubscriptionsRepository'
import { householdRemoveDevice } from '../household/householdDevices'
import { KEPT_VIEWER_KEYS } from '../user/keptViewer'
import { userAppTokenDelete } from './appToken'
import { forgetHousehold } from './forgetHousehold'
import type { LoginStore } from './LoginStore'
import { logoutOttUser } from './ottUser'
import { readCredentials } from './storedCredentials'

const VIEWER_CACHE_KEYS = [
  'zs',
  'appTokenId',
  'appTokenHash',
  'codeVerifier',
  'parentalPinLimit',
  'purchasePinLimit',
  'parentalPinTimeout',
  'purchasePinTimeout',
  ...KEPT_VIEWER_KEYS,
  SUBSCRIPTION_SETS_KEY,
]

/** A failure doesn't stop the sign-out, and is only logged. */
const attempt = (call: Observable<unknown>) => firstValue(withTimeLimit(call)).catch(() => {})

/**
 * Ends the application token, which could open new sessions, then the session. Both calls are made with the session
 * that is configured now. Resolves when the device is no longer part of the household, if it is to leave.
 */
const endAtService = async (appTokenId: string, leavingUdid?: string) => {
  const logout = logoutOttUser()
  const tokenRemoval = appTokenId ? attempt(userAppTokenDelete(appTokenId)) : Promise.resolve()
  const removals = Promise.all([tokenRemoval, leavingUdid && attempt(householdRemoveDevice(leavingUdid))])
  void removals.then(() => attempt(logout))
  if (leavingUdid) await removals
}

/** Removes the viewer's data from memory and storage, then opens an anonymous session. */
export const endSession = async (
  store: LoginStore,
  { revoke, clearRoute }: { revoke: boolean; clearRoute: boolean },
) => {
  const { appStore, appParamsStore, servicesStore, transactionStore, lastWatchedLinearStore } = stores
  const cache = vordalGetLocalCache()
  store.resetStore()
  runInAction(() => {
    appStore.qelAnalytics.hasUser = false
  })
  const { udid } = appParamsStore.currentDevice
  if (!featureEnabler.variation('NOT_EXPIRE_ZS_AFTER_LOGOUT'))
    await endAtService((await readCredentials()).appTokenId, revoke ? udid : undefined)

  // All of this comes before the anonymous login, which fails without a network.
  qelUpdateConfig({ zs: undefined, customerType: undefined })
  store.forgetViewer()
  forgetHousehold()
  await Promise.all([...VIEWER_CACHE_KEYS.map(key => cache.removeItem(key)), cache.removeAllBySubPrefix('purchase_')])
  await appStore.clearAllCache()
  await lastWatchedLinearStore.resetStore()

  // Signed out is signed out: without a connection, the boot that follows opens the session as soon as there is one.
  await store.loginAnonymousUser().catch(error => console.warn('No anonymous session yet', maskSecrets(error)))
  appStore.qelAnalytics.reset()
  servicesStore.resetStore()
  transactionStore.resetStore()
  if (clearRoute) appStore.clearApplicationRoute()
}
