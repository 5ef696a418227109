/*
 * Keeps the highlight of a grid as one index and works out where each arrow takes it. The
 * `getNextFocus` functions return an index without storing it, and the caller hands the result to
 * `handleFocusedItemIndex`. Focus and blur decide whether the old position is kept or the
 * highlight starts again at 0.
 */
import { useRef, useState } from 'react'
import { createEnteringPress } from '@/focus/keys/createEnteringPress'
import { requestLeftMenuFocus, requestTopMenuFocus } from '../../focus/profileEvents'

interface GridShape {
  gridLength: number
  numberOfColumns: number
  numOfItemsInView: number
  isListRefreshed: boolean
}

/** The highlight of the favourites grid. Left from the first column and up from the top row leave the grid. */
export const useFavoritesGridFocus = ({
  gridLength,
  numberOfColumns,
  numOfItemsInView,
  isListRefreshed,
}: GridShape) => {
  const [isFocused, setIsFocused] = useState(false)
  const [focusedItemIndex, setFocusedItemIndex] = useState(0)
  const [enteringPress] = useState(createEnteringPress)
  const hasBeenLeft = useRef(false)

  // The unchanged index keeps the highlight in place while the menu is asked to take the focus.
  const leave = (index: number, requestMenuFocus: () => void): number => {
    requestMenuFocus()
    return index
  }

  return {
    isFocused,
    focusedItemIndex,
    // Passes row ends: with four columns, 3 leads to 4. The last card stays, and so does 0 in an
    // empty grid.
    getNextFocusRight: (index: number) => (index < gridLength - 1 ? index + 1 : index),
    getNextFocusLeft: (index: number) => (index % numberOfColumns ? index - 1 : leave(index, requestLeftMenuFocus)),
    getNextFocusUp: (index: number) =>
      index >= numberOfColumns ? index - numberOfColumns : leave(index, requestTopMenuFocus),
    getNextFocusDown: (index: number) => (index < gridLength - numberOfColumns ? index + numberOfColumns : index),
    handleFocusedItemIndex: (index: number) => {
      // Otherwise the arrow that brought the focus here could also move the highlight.
      if (!enteringPress.isOn()) setFocusedItemIndex(index)
    },
    onFocus: () => {
      if (isListRefreshed && focusedItemIndex > numOfItemsInView) setFocusedItemIndex(0)
      // The first focus comes with the page, any later one by an arrow.
      if (hasBeenLeft.current) enteringPress.begin()
      setIsFocused(true)
    },
    onBlur: () => {
      hasBeenLeft.current = true
      // A highlight in the top row returns to the first card; one in a lower row keeps its place.
      if (focusedItemIndex < numberOfColumns) setFocusedItemIndex(0)
      setIsFocused(false)
    },
  }
}

export type FavoritesGridFocus = ReturnType<typeof useFavoritesGridFocus>
