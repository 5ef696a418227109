import { useMemo } from 'react'
import { getRow } from '@/widgets/grid/geometry'
import { type GridFocusManager, useGridFocusState } from '@/widgets/grid/tv/GridFocusManager'

interface SearchGridFocusOptions {
  handleFocusOnGrid: () => void
  handleFocusOnKeyboard: () => void
  gridLength: number
  numberOfColumns: number
}

/** Left from the first column leads to the keyboard. Down into a shorter last row lands on its last card. */
export const useSearchGridFocus = (options: SearchGridFocusOptions): GridFocusManager => {
  const { handleFocusOnGrid, handleFocusOnKeyboard, gridLength, numberOfColumns } = options
  const { isFocused, focusedItemIndex, handleFocusedItemIndex, onFocus, onBlur } = useGridFocusState()
  const lastIndex = Math.max(gridLength - 1, 0)
  // Memoised, so that typing doesn't render the grid.
  const handlers = useMemo(
    (): Omit<GridFocusManager, 'isFocused' | 'focusedItemIndex'> => ({
      handleFocusedItemIndex,
      onBlur,
      onFocus: () => {
        onFocus()
        handleFocusOnGrid()
      },
      getNextFocusRight: index => Math.min(index + 1, lastIndex),
      getNextFocusUp: index => (index < numberOfColumns ? index : index - numberOfColumns),
      getNextFocusDown: index =>
        getRow(index, numberOfColumns) < getRow(lastIndex, numberOfColumns)
          ? Math.min(index + numberOfColumns, lastIndex)
          : index,
      getNextFocusLeft: index => {
        if (index % numberOfColumns > 0) return index - 1
        handleFocusOnKeyboard()
        return index
      },
    }),
    [handleFocusedItemIndex, onBlur, onFocus, handleFocusOnGrid, handleFocusOnKeyboard, lastIndex, numberOfColumns],
  )
  return useMemo(() => ({ ...handlers, isFocused, focusedItemIndex }), [handlers, isFocused, focusedItemIndex])
}
