import { useCallback, useState } from 'react'
import { detailsStore } from '@/details/detailsStore'

/** The region of the screen that has the focus. */
export enum DetailsScreenFocusedItems {
  buttons = 'buttons',
  seasons = 'seasons',
  episodesRail = 'episodesRail',
  futureEpisodesRail = 'futureEpisodesRail',
  mosaicVerticalList = 'mosaicVerticalList',
}

export interface FocusedRegion {
  focusedItem: DetailsScreenFocusedItems
  onFocusedItemChange: (item: DetailsScreenFocusedItems) => void
}

export const useDetailsScreenFocus = () => {
  const { buttons, mosaicVerticalList } = DetailsScreenFocusedItems
  const [focusedItem, onFocusedItemChange] = useState<DetailsScreenFocusedItems>(
    detailsStore.isMosaic ? mosaicVerticalList : buttons,
  )
  const handleButtonsFocus = useCallback(() => onFocusedItemChange(DetailsScreenFocusedItems.buttons), [])
  return { focusedItem, onFocusedItemChange, handleButtonsFocus }
}
