/*
 * Joins what drives the grid of a page: the focus manager, the layout handlers and the handler
 * that reports visible items to the rail. They share one store and one set of dimensions, and the
 * result has the shape that `PageGrid` takes.
 */
import type { RailStoreV2 } from '@integration'
import type { Theme } from '@/ui/theme/Theme'
import { useRailItemVisibilityChange } from '../../../rails/useRailItemVisibilityChange'
import { type GridDimensions, getScrollableCount } from '../../geometry'
import { useGridLayout } from '../../useGridLayout'
import { type GridPagePlacement, useGridScreenFocus } from './useGridScreenFocus'

export interface PageGridOptions extends GridPagePlacement {
  store: RailStoreV2
  theme: Theme
  dimensions: GridDimensions
  onScroll: (row: number) => void
}

/** Focus, scrolling and paging of the grid on a page. */
export const useGridScreenGeneric = (options: PageGridOptions & { totalItemsCount: number }) => {
  const { store, isMenuItem, topMenuFocusHandlers, dimensions, totalItemsCount, onScroll } = options
  // `gridLength` counts the loaded items, `totalItemsCount` the expected ones.
  const { gridFocusManager } = useGridScreenFocus({
    isMenuItem,
    gridLength: store.items.length,
    numberOfColumns: dimensions.numberOfColumns,
    totalItemsCount,
    topMenuFocusHandlers,
  })
  // Only the scrolling gets the raised count. With one row in view, 7 columns and 10 items it is
  // 16, which makes two full rows.
  const { gridLayoutHandlers } = useGridLayout({
    dimensions,
    totalItemsCount: getScrollableCount(totalItemsCount, dimensions),
    onScroll,
  })
  return { gridFocusManager, gridLayoutHandlers, onItemVisibilityChange: useRailItemVisibilityChange(store) }
}

export type PageGridHandlers = ReturnType<typeof useGridScreenGeneric>
