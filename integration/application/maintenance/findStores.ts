import type { TreeStore } from '../../catalogue/categories/CategoryStore'
import { HeroRailStoreV2 } from '../../pages/rails/HeroRailStoreV2'

/** Depth first: the stores with one of the subtypes or of the structure types; all of them when both lists are empty. */
export const findPreloadStores = (
  stores: readonly TreeStore[] = [],
  subtypes: readonly string[] = [],
  types: readonly string[] = [],
): TreeStore[] =>
  stores.flatMap(store => {
    const isWanted =
      subtypes.length + types.length === 0 || subtypes.includes(store.subtype ?? '') || types.includes(store.type ?? '')
    return [...(isWanted ? [store] : []), ...findPreloadStores(store.children, subtypes, types)]
  })

/** By default the stores that hold loaded assets: guides and widgets. */
export const findCachedStores = (
  stores?: readonly TreeStore[],
  subtypes: readonly string[] = ['epg'],
  types: readonly string[] = ['widget'],
) => findPreloadStores(stores, subtypes, types)

export const findHeroStores = ({ children }: TreeStore) =>
  findPreloadStores(children, ['hero']).filter(store => store instanceof HeroRailStoreV2)
