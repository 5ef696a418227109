import { HeroRailStoreV2, isEntity } from '@integration'
import { getPageStores } from '@/pages/getPageStores'
import { runState } from '@/stores/runState'
import { playerStore } from '../PlayerStore'

/** Undefined also where the operator's tree lacks the page. */
export const getHeroItems = (link = runState.currentPageLink) => {
  const widget = getPageStores()?.get(link)?.store.internalWidgets[0]
  return widget instanceof HeroRailStoreV2 ? widget.items : undefined
}

const getFirstHeroAsset = (link?: string) => {
  const item = getHeroItems(link)?.[0]
  return item && isEntity(item) ? item : undefined
}

export const getLastWatchedAsset = () => getFirstHeroAsset(runState.homePageLink)

export const isFirstHeroAndCurrentlyPLayingAssetsTheSame = (): boolean => {
  const hero = getFirstHeroAsset()
  return hero !== undefined && hero.id === playerStore.asset?.id
}

export const isBaseScreenWithMaxiPLayer = (link?: string): boolean => getFirstHeroAsset(link) !== undefined
