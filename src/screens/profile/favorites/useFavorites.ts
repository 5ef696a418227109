import { FavoritesStore, type Linear } from '@integration'
import { useEffect, useRef, useState } from 'react'
import { getSettingsStore } from '@/parental/parentalStores'
import { areArraysEqual } from '@/utils/lists'
import { useSectionLoad } from '../parts/useSectionLoad'

export const getFavoritesStore = (): FavoritesStore | undefined =>
  getSettingsStore()?.subpages.find(page => page instanceof FavoritesStore)

/** In text order. Only for comparing two states of the list. */
export const getFavoriteIds = (channels: readonly Pick<Linear, 'id' | 'isFavorite'>[] = []): number[] =>
  channels.flatMap(({ id, isFavorite }) => (isFavorite ? [id] : [])).sort()

/** Loads the channels at mount and resets their store at unmount. For observers. */
export const useFavorites = () => {
  const [favorites] = useState(getFavoritesStore)
  const [isListRefreshed, setIsListRefreshed] = useState(false)
  const loadedIds = useRef<number[]>([])

  const isReady = favorites?.isReady ?? false
  const { hasFailed, reload } = useSectionLoad(async () => {
    await favorites?.init()
    loadedIds.current = getFavoriteIds(favorites?.channelList)
  }, isReady)
  useEffect(() => () => favorites?.resetStore(), [favorites])

  /** Loads the list in its new order if the favourites have changed. */
  const refreshList = async (): Promise<void> => {
    setIsListRefreshed(false)
    if (!favorites?.isReady || areArraysEqual(getFavoriteIds(favorites.channelList), loadedIds.current)) return
    await reload()
    setIsListRefreshed(true)
  }

  return {
    isReady,
    hasFailed,
    hasNoChannels: isReady && favorites?.channelList.length === 0,
    channelList: favorites?.channelList ?? [],
    isListRefreshed,
    refreshList,
    reload,
  }
}
