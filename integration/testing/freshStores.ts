import { forgetServiceTime } from '../../service-client/core/serviceTime'
import { clearFilePrices } from '../account/commerce/filePrices'
import { AppStore } from '../application/AppStore'
import { LocalizationStore } from '../application/localization/LocalizationStore'
import { clearChannelCache } from '../catalogue/caches/channelCache'
import { clearEpgCacheDays } from '../catalogue/caches/epgCache'
import { clearFavoriteCache } from '../catalogue/caches/favoriteCache'
import { clearLinearCache } from '../catalogue/caches/linearCache'
import { appStore, installStores, type StandIns, stores } from '../container'
import { STORE_TABLE } from '../storeTable'

/**
 * As in a new process: every store is new, and the caches in memory are empty. `standIns` take the place of stores
 * that a test wants to control.
 */
export const freshStores = (standIns?: StandIns) => {
  if (appStore instanceof AppStore) {
    appStore.reset()
    stores.missingLoads.dropAll()
    stores.loginStore.dispose()
    appStore.rootStore?.dispose()
  }
  forgetServiceTime()
  clearFilePrices()
  clearChannelCache()
  clearEpgCacheDays()
  clearLinearCache()
  // Fails before the first boot, when there is no storage to clear yet.
  clearFavoriteCache().catch(() => {})
  LocalizationStore.anonymousLanguage = undefined
  installStores(STORE_TABLE, standIns)
  return stores
}
