import { HeroRailStoreV2, isEntity } from '@integration'
import { getPageStores } from '@/pages/getPageStores'
import { runState } from '@/stores/runState'
import { playerStore } from '../PlayerStore'

/** Undefined also where the operator's tree lacks the page. */
const getFirstHeroAsset = (link = runState.currentPageLink) => {
  const widget = getPageStores()?.get(link)?.store.internalWidgets[0]
  const item = widget instanceof HeroRailStoreV2 ? widget.items[0] : undefined
  return item && isEntity(item) ? item : undefined
}

export const getLastWatchedAsset = () => getFirstHeroAsset(runState.homePageLink)

export const isFirstHeroAndCurrentlyPLayingAssetsTheSame = (): boolean => {
  const hero = getFirstHeroAsset()
  return hero !== undefined && hero.id === playerStore.asset?.id
}

export const isBaseScreenWithMaxiPLayer = (link?: string): boolean => getFirstHeroAsset(link) !== undefined
