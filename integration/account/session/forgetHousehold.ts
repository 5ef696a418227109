import { runInAction } from 'mobx'
import { stores } from '../../container'

/** Clears everything that the stores keep of the household, and drops their replies still under way. */
export const forgetHousehold = () => {
  stores.missingLoads.dropAll()
  const { rootStore, channelStats } = stores.appStore
  const householdStores = [
    stores.playoutStore,
    stores.timeWatcher,
    rootStore,
    channelStats,
    stores.userStore,
    stores.deviceStore,
    stores.servicesStore,
    stores.parentalPinStore,
    stores.parentalPinStoreDepreciated,
    stores.transactionStore,
    stores.subscriptionsRepository,
    stores.providersRepository,
    stores.favoriteRepository,
    stores.linearRepository,
    stores.lastWatchedLinearStore,
    stores.recordRepository,
    stores.gridPageStoreV2,
    stores.concurrencyStore,
    stores.exponeaStore,
  ]
  runInAction(() => {
    for (const store of householdStores) store?.forgetHousehold()
  })
}
