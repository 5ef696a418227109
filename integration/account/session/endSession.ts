import { runInAction } from 'mobx'
import { stores } from '../../container'
import { vordalGetLocalCache } from '../../foundation/cache/localCache'
import { firstValue } from '../../foundation/client/firstValue'
import { qelUpdateConfig } from '../../foundation/client/QeLConfig'
import { withTimeLimit } from '../../foundation/client/withTimeLimit'
import { featureEnabler } from '../../foundation/flags/featureEnabler'
import { forgetHousehold, laterStore } from '../../laterStores'
import { householdRemoveDevice } from '../household/householdDevices'
import { userAppTokenDelete } from './appToken'
import type { LoginStore } from './LoginStore'

const ENTRIES = [
  'zs',
  'appTokenId',
  'appTokenHash',
  'codeVerifier',
  'parentalPinLimit',
  'purchasePinLimit',
  'parentalPinTimeout',
  'purchasePinTimeout',
  'subscriptions_sets',
]

/** The service forgets this device. When it doesn't, the viewer is signed out here all the same. */
const revokeDevice = async (udid: string, appTokenId: string) => {
  await Promise.allSettled([
    firstValue(withTimeLimit(userAppTokenDelete(appTokenId))),
    firstValue(withTimeLimit(householdRemoveDevice(udid))),
  ])
}

/** Leaves nothing of the viewer on the device, and an anonymous session in place of theirs. */
export const endSession = async (
  store: LoginStore,
  { revoke, clearRoute }: { revoke: boolean; clearRoute: boolean },
) => {
  const { appParamsStore, userStore, servicesStore } = stores
  const appStore = laterStore('appStore')
  const cache = vordalGetLocalCache()
  store.resetStore()
  if (appStore)
    runInAction(() => {
      appStore.qelAnalytics.hasUser = false
    })
  const { udid } = appParamsStore.currentDevice
  if (udid && revoke && !featureEnabler.variation('NOT_EXPIRE_ZS_AFTER_LOGOUT', false))
    await revokeDevice(udid, (await cache.getItem('appTokenId')) ?? '')

  // Before the new session is there: a lost network must not leave the old one usable.
  qelUpdateConfig({ zs: undefined })
  store.forgetViewer()
  await Promise.all([...ENTRIES.map(key => cache.removeItem(key)), cache.removeAllBySubPrefix('purchase_')])
  userStore.forgetHousehold()
  forgetHousehold()
  await appStore?.clearAllCache()
  await laterStore('lastWatchedLinearStore')?.resetStore()
  await store.loginAnonymousUser()
  appStore?.qelAnalytics.reset()
  servicesStore.resetStore()
  laterStore('transactionStore')?.resetStore()
  if (clearRoute) appStore?.clearApplicationRoute()
}
