import { HeroRailStoreV2, isEntity } from '../../../integration'
import { getPageStoreData } from '../../navigation/getPageStoreData'
import { store } from '../../stores/store'
import { playerStore } from '../PlayerStore'

/** Throws when the link names no page. */
const getFirstHeroAsset = (link = store.currentPageLink) => {
  const [widget] = getPageStoreData(link).store.internalWidgets
  const item = widget instanceof HeroRailStoreV2 ? widget.items[0] : undefined
  return item && isEntity(item) ? item : undefined
}

export const getLastWatchedAsset = () => getFirstHeroAsset(store.homePageLink)

export const isFirstHeroAndCurrentlyPLayingAssetsTheSame = (): boolean => {
  const hero = getFirstHeroAsset()
  return hero !== undefined && hero.id === playerStore.asset?.id
}

export const isBaseScreenWithMaxiPLayer = (): boolean => getFirstHeroAsset() !== undefined
