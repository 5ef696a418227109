/*
 * Joins the loaded favourites to the grid and to the profile's left menu. The channels become card
 * data, and the highlight's index decides which neighbour the focusable view names on the left and
 * above: a menu from an edge, otherwise the grid itself. Losing the focus calls `refreshList`, so
 * a changed set of favourites is loaded again after the user has left the grid.
 */
import type { Linear } from '@integration'
import { useEffect, useState } from 'react'
import { FocusableGroups } from '@/focus/FocusableGroups'
import { rcu } from '@/focus/keys/rcu'
import { DEFAULT_FOCUSABLE, MENU_FOCUSABLE_CREDENTIALS } from '@/focus/knownFocusables'
import { KEY_EVENT_THROTTLE } from '@/widgets/grid/constants'
import { createGridDimensions } from '@/widgets/grid/geometry'
import { requestLeftMenuFocus } from '../../focus/profileEvents'
import { useSectionFocus } from '../../focus/useSectionFocus'
import {
  CARD_HEIGHT_TV,
  CARD_MARGIN_BOTTOM_TV,
  CARD_WIDTH_TV,
  GRID_HEIGHT_TV,
  GRID_WIDTH_TV,
  NUM_COLUMNS_TV,
} from '../constants'
import { toggleChannel } from '../toggleChannel'
import type { useFavorites } from '../useFavorites'
import { useFavoritesGridFocus } from './useFavoritesGridFocus'

/**
 * One id stands for the whole grid; `useKeyEvent` checks its group before it acts on an arrow.
 */
const focusableId = { group: FocusableGroups.favoritesCards, id: DEFAULT_FOCUSABLE }

const dimensions = createGridDimensions({
  itemSize: { width: CARD_WIDTH_TV, height: CARD_HEIGHT_TV },
  // The extra unit keeps a rounding error from costing a row.
  gridSize: { width: GRID_WIDTH_TV, height: GRID_HEIGHT_TV + 1 },
  spaceBetweenGridRows: CARD_MARGIN_BOTTOM_TV,
  spaceBetweenGridItems: 0,
  margin: { marginLeft: 0, marginRight: 0, marginBottom: 0 },
})

export interface EnrichedChannel {
  channel: Linear
  isFavorite: boolean
  /**
   * With four columns this is true for indexes 3, 7, 11 and so on.
   */
  isLastColumn: boolean
}

type Favorites = Pick<
  ReturnType<typeof useFavorites>,
  'refreshList' | 'isReady' | 'hasNoChannels' | 'channelList' | 'isListRefreshed'
>

export const useFavoritesTV = ({ refreshList, isReady, hasNoChannels, channelList, isListRefreshed }: Favorites) => {
  // True until the first focus, so that a grid mounted again after a reload doesn't claim the
  // focus back from the menu.
  const [requestFocus, setRequestFocus] = useState(true)
  const favoritesGridFocus = useFavoritesGridFocus({
    gridLength: channelList.length,
    numberOfColumns: NUM_COLUMNS_TV,
    numOfItemsInView: dimensions.maxItemsInView,
    isListRefreshed,
  })
  const { focusedItemIndex, handleFocusedItemIndex } = favoritesGridFocus

  // Undefined until the left menu has announced its own default element.
  const leftMenuId = useSectionFocus({
    defaultId: focusableId,
    isReady: isReady && !hasNoChannels,
    hasOwnLeftKey: true,
    // `focusedItemIndex` is still this render's value after the set, so the result tells where the
    // highlight was. From 12, Back moves it to 0 and returns true; the next Back returns false and
    // leads to the left menu.
    rewind: () => {
      handleFocusedItemIndex(0)
      return focusedItemIndex > 0
    },
  })
  // There is nothing else to focus.
  useEffect(() => {
    if (hasNoChannels) requestLeftMenuFocus()
  }, [hasNoChannels])
  useEffect(() => {
    // The throttle belongs to the shared `rcu` object, so without the cleanup the grid's rate
    // would stay in force after this screen.
    rcu.setKeyEventThrottle(KEY_EVENT_THROTTLE)
    return () => rcu.resetToDefaultEventThrottle()
  }, [])

  return {
    enrichedItems: channelList.map(
      (channel, index): EnrichedChannel => ({
        channel,
        isFavorite: channel.isFavorite,
        isLastColumn: index % NUM_COLUMNS_TV === NUM_COLUMNS_TV - 1,
      }),
    ),
    dimensions,
    focusableId,
    requestFocus,
    favoritesGridFocus,
    nextFocusLeft: focusedItemIndex % NUM_COLUMNS_TV === 0 ? leftMenuId : focusableId,
    nextFocusUp: focusedItemIndex < NUM_COLUMNS_TV ? MENU_FOCUSABLE_CREDENTIALS : focusableId,
    onFocus: () => setRequestFocus(false),
    onBlur: refreshList,
    onPress: ({ item }: { item: EnrichedChannel }) => toggleChannel(item.channel),
  }
}
