import type { TreeStore } from '../../catalogue/categories/CategoryStore'
import { RailStoreV2 } from '../../pages/rails/RailStoreV2'
import { PageStore } from '../../pages/tree/PageStore'
import { findCachedStores, findPreloadStores } from './findStores'

interface ReloadableStore extends TreeStore {
  resetStore?(): void
  init?(): unknown
}

type Names = readonly string[]

/** What a rail shows stays until it has loaded again. */
const reset = (store: ReloadableStore | undefined) => {
  if (store instanceof RailStoreV2) store.resetForRefresh()
  else store?.resetStore?.()
}

export const resetWidgets = (stores?: readonly TreeStore[], subtypes?: Names, types?: Names) => {
  for (const store of findCachedStores(stores, subtypes, types)) reset(store)
}

/** Resets the stores and starts loading them again, without waiting for that. */
export const reInitWidget = async (
  stores?: readonly TreeStore[],
  subtypes?: Names,
  types?: Names,
  accepts: (store: TreeStore) => boolean = () => true,
) => {
  const found: ReloadableStore[] = findCachedStores(stores, subtypes, types).filter(accepts)
  for (const store of found) reset(store)
  // Each store reports its own failure.
  void Promise.allSettled(found.map(store => store.init?.()))
}

/** Reloads the recordings page's list of all recordings. */
export const reInitTotalNpvrRail = async (stores?: readonly TreeStore[]) => {
  const page = findPreloadStores(stores, [], ['page']).find(({ subtype }) => subtype === 'npvr')
  const rail = page instanceof PageStore ? page.totalRecordsRail : undefined
  reset(rail)
  await rail?.init()
}
