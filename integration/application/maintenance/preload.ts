import { cacheToPersist } from '../../catalogue/caches/cacheToPersist'
import type { TreeStore } from '../../catalogue/categories/CategoryStore'
import type { DmsRecord } from '../../foundation/dms/toDmsRecord'
import { featureEnabler } from '../../foundation/flags/featureEnabler'
import type { ApplicationParameters } from '../../foundation/parameters/ApplicationParameters'
import { HeroRailStoreV2 } from '../../pages/rails/HeroRailStoreV2'
import { EpgMiniStore } from '../../viewing/guide/EpgMiniStore'
import { EpgStore } from '../../viewing/guide/EpgStore'
import { findPreloadStores } from './findStores'

/** Loads the channel lists of guides and hero rails before the viewer opens them. */
export const preload = async (stores: readonly TreeStore[]) => {
  const guides = stores.filter(store => store instanceof EpgStore || store instanceof EpgMiniStore)
  const heroes = stores.filter(store => store instanceof HeroRailStoreV2)
  await Promise.all([
    ...guides.map(guide => (guide instanceof EpgStore ? guide.preload() : guide.init())),
    ...heroes.filter(hero => !hero.isReady && !hero.isInitializing).map(hero => hero.init(true)),
  ])
}

/** Also loads the guides' first screens, and keeps the result for the next start. */
export const preloadAfterLoad = async (
  _params: Partial<ApplicationParameters>,
  _dms: DmsRecord,
  stores: readonly TreeStore[] | undefined,
  subtypes: readonly string[] = ['epg', 'hero'],
) => {
  const found = findPreloadStores(stores, subtypes)
  await preload(found)
  for (const store of found) if (store instanceof EpgStore) await store.preloadPrograms()
  // It logs its own failure, and the next start loads what is missing.
  if (featureEnabler.variation('enablePersistentEPGCache')) cacheToPersist().catch(() => {})
}
