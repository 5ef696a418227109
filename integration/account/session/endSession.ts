import { runInAction } from 'mobx'
import { stores } from '../../container'
import { vordalGetLocalCache } from '../../foundation/cache/localCache'
import { firstValue } from '../../foundation/client/firstValue'
import { qelUpdateConfig } from '../../foundation/client/QeLConfig'
import { withTimeLimit } from '../../foundation/client/withTimeLimit'
import { featureEnabler } from '../../foundation/flags/featureEnabler'
import { SUBSCRIPTION_SETS_KEY } from '../commerce/SubscriptionsRepository'
import { householdRemoveDevice } from '../household/householdDevices'
import { userAppTokenDelete } from './appToken'
import { forgetHousehold } from './forgetHousehold'
import type { LoginStore } from './LoginStore'
import { logoutOttUser } from './ottUser'

const VIEWER_CACHE_KEYS = [
  'zs',
  'appTokenId',
  'appTokenHash',
  'codeVerifier',
  'parentalPinLimit',
  'purchasePinLimit',
  'parentalPinTimeout',
  'purchasePinTimeout',
  SUBSCRIPTION_SETS_KEY,
]

/** Deletes the app token and removes the device from the household. A failure doesn't stop the sign-out. */
const revokeDevice = async (udid: string, appTokenId: string) => {
  await Promise.allSettled([
    firstValue(withTimeLimit(userAppTokenDelete(appTokenId))),
    firstValue(withTimeLimit(householdRemoveDevice(udid))),
  ])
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
  if (!featureEnabler.variation('NOT_EXPIRE_ZS_AFTER_LOGOUT')) {
    if (udid && revoke) await revokeDevice(udid, (await cache.getItem('appTokenId')) ?? '')
    // Made with the token that is configured now. Nobody waits for it, and a failure is only logged.
    firstValue(withTimeLimit(logoutOttUser())).catch(() => {})
  }

  // All of this comes before the anonymous login, which fails without a network.
  qelUpdateConfig({ zs: undefined, customerType: undefined })
  store.forgetViewer()
  forgetHousehold()
  await Promise.all([...VIEWER_CACHE_KEYS.map(key => cache.removeItem(key)), cache.removeAllBySubPrefix('purchase_')])
  await appStore.clearAllCache()
  await lastWatchedLinearStore.resetStore()

  await store.loginAnonymousUser()
  appStore.qelAnalytics.reset()
  servicesStore.resetStore()
  transactionStore.resetStore()
  if (clearRoute) appStore.clearApplicationRoute()
}
