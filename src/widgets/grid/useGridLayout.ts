import { useMemo, useState } from 'react'
import { useStableCallback } from '@/hooks/useStableCallback'
import { getSlideTransition } from '@/ui/focusableList/SlidingRow'
import { KEY_EVENT_THROTTLE } from './constants'
import { type GridDimensions, getRow } from './geometry'

interface GridLayoutOptions {
  dimensions: GridDimensions
  totalItemsCount: number
  /** Gets the focused row at every move, also when nothing scrolls. */
  onScroll?: ((row: number) => void) | undefined
  /** Keeps the focused row at the bottom of the view instead of at the top. */
  scrollOnReachingBottomItem?: boolean | undefined
  /** Milliseconds that a scroll takes. */
  keyEventThrottle?: number | undefined
}

const getTopRow = (row: number, topRow: number, options: GridLayoutOptions): number => {
  const { numberOfColumns, numberOfRowsInView } = options.dimensions
  if (options.scrollOnReachingBottomItem) {
    if (row >= numberOfRowsInView - 1) return row - numberOfRowsInView + 1
    return row === 0 ? 0 : topRow
  }
  const fullRows = Math.floor(options.totalItemsCount / numberOfColumns)
  // A partly filled last row never comes to the top. The limit matters after the list has shrunk.
  return row < fullRows ? row : Math.min(topRow, Math.max(fullRows - 1, 0))
}

/** Scrolls a television grid by whole rows. Put `styleAnimated` on a `SlidingRow` that holds all cells. */
export const useGridLayout = (options: GridLayoutOptions) => {
  const { dimensions, onScroll, keyEventThrottle } = options
  const [topRow, setTopRow] = useState(0)

  const scrollToIndex = useStableCallback((index: number) => {
    const row = getRow(index, dimensions.numberOfColumns)
    onScroll?.(row)
    setTopRow(current => getTopRow(row, current, options))
  })

  const translateY = topRow === 0 ? 0 : -dimensions.rowHeight * topRow
  const gridLayoutHandlers = useMemo(
    () => ({
      scrollToIndex,
      styleAnimated: { ...getSlideTransition(keyEventThrottle || KEY_EVENT_THROTTLE), transform: [{ translateY }] },
    }),
    [scrollToIndex, keyEventThrottle, translateY],
  )
  return { gridLayoutHandlers }
}

export type GridLayoutHandlers = ReturnType<typeof useGridLayout>['gridLayoutHandlers']
