/*
 * Prepares what the mobile grid draws: the items, the number of columns, the card width and the
 * handlers. The list gets its full expected length at once, with placeholders for what isn't
 * loaded. A mounted placeholder makes its page load, and the loaded item then appears at the same
 * index. The hook also locks the orientation and takes the back button, so it acts for the whole
 * screen and not just for the list.
 */
import type { RailItem, RailStoreV2 } from '@integration'
import { useNavigation } from '@react-navigation/native'
import { useCallback, useMemo } from 'react'
import { useRunOnMount } from '@/hooks/useRunOnMount'
import { navigationServices } from '@/navigation/navigationServices'
import { useBackButton } from '@/platform/back/useBackButton'
import { isTablet, SCREEN_WIDTH_MOBILE, useMobileScreenDimensions } from '@/platform/device'
import { lockOrientation } from '@/platform/orientation'
import { useRailItemVisibilityChange } from '../../rails/useRailItemVisibilityChange'
import { GRID_HORIZONTAL_PADDING, SPACE_BETWEEN_GRID_ITEMS } from '../constants'
import { getExpectedCount } from '../getExpectedCount'
import { openGridItem } from '../openGridItem'
import { getWatchedProperties } from '../watchedProperties'

/** Stands for an item that is not loaded yet. Its id is its index. */
export class PlaceholderItem {
  constructor(readonly id: number) {}
}

export type GridListItem = RailItem | PlaceholderItem

/**
 * With 2 items and a total of 5, the result is items 0 and 1, then placeholders 2, 3 and 4. When
 * nothing is missing, the same array comes back without a copy.
 */
export const addPlaceholdersToItems = (items: readonly RailItem[], totalItemsCount: number): readonly GridListItem[] =>
  items.length >= totalItemsCount
    ? items
    : Array.from({ length: totalItemsCount }, (_, index) => items[index] ?? new PlaceholderItem(index))

/**
 * The names mean the shape of the rail's images, not of the screen: wide images get fewer columns.
 */
const COLUMNS = isTablet ? { landscape: 4, portrait: 5 } : { landscape: 2, portrait: 3 }

export const lockUsualOrientation = (): void => void lockOrientation(isTablet ? 'landscape' : 'portrait')

interface GridOptions {
  railStore: RailStoreV2
  skipBackHandler?: boolean | undefined
  /** The screen may turn, and the cards follow its width. */
  unlockedOrientation?: boolean | undefined
}

export const useGrid = ({ railStore, skipBackHandler = false, unlockedOrientation = false }: GridOptions) => {
  useRunOnMount(() => {
    if (!unlockedOrientation) lockUsualOrientation()
  })

  const navigation = useNavigation()
  useBackButton(
    () => {
      // `false` says that the press wasn't handled. A screen stays mounted below the ones opened
      // from it, so without the focus check it would also react to their back presses.
      if (!navigation.isFocused() || !navigationServices.canGoBack()) return false
      navigationServices.goBack()
      return true
    },
    [],
    { skip: skipBackHandler },
  )

  const { items, subtype } = railStore
  // If the service promised 60 items and 58 were usable, the count drops to 58 with the last page,
  // and the two leftover placeholders go.
  const count = getExpectedCount(railStore)
  const screen = useMobileScreenDimensions()
  // Large screens turn whatever the lock says.
  const width = unlockedOrientation || isTablet ? screen.width : SCREEN_WIDTH_MOBILE
  // Square images count as landscape.
  const numOfItemsInRow = railStore.itemDefaultWidth >= railStore.railHeight ? COLUMNS.landscape : COLUMNS.portrait

  // The memo on `items` also keeps the placeholder objects the same between renders. New ones
  // would get past the memo of `GridCell`. The card width is what the gaps and the padding leave,
  // shared among the columns: a width of 390 with gaps of 10, a padding of 20 and 3 columns would
  // give (390 - 40) / 3, about 116.7.
  return {
    items: useMemo(() => addPlaceholdersToItems(items, count), [items, count]),
    numOfItemsInRow,
    cardWidth: (width - (SPACE_BETWEEN_GRID_ITEMS * (numOfItemsInRow - 1) + GRID_HORIZONTAL_PADDING)) / numOfItemsInRow,
    watchedProperties: getWatchedProperties(items, railStore),
    onItemVisibilityChange: useRailItemVisibilityChange(railStore),
    handleOnPress: useCallback(
      ({ item }: { item: GridListItem; index: number }) => openGridItem(item, subtype),
      [subtype],
    ),
  }
}

export type GridState = ReturnType<typeof useGrid>
