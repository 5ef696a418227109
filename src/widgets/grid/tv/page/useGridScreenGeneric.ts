import type { RailStoreV2 } from '../../../../../integration'
import type { Theme } from '../../../../ui/theme/Theme'
import { useRailItemVisibilityChange } from '../../../rails/useRailItemVisibilityChange'
import type { GridDimensions } from '../../geometry'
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
  const { gridFocusManager } = useGridScreenFocus({
    isMenuItem,
    gridLength: store.items.length,
    numberOfColumns: dimensions.numberOfColumns,
    totalItemsCount,
    topMenuFocusHandlers,
  })
  // Where only one row fits, a partly filled last row must come to the top too, or its cards would be cut off.
  const fillerCount = dimensions.numberOfRowsInView < 2 ? dimensions.numberOfColumns - 1 : 0
  const { gridLayoutHandlers } = useGridLayout({ dimensions, totalItemsCount: totalItemsCount + fillerCount, onScroll })
  return { gridFocusManager, gridLayoutHandlers, onItemVisibilityChange: useRailItemVisibilityChange(store) }
}

export type PageGridHandlers = ReturnType<typeof useGridScreenGeneric>
