import type { RailStoreV2 } from '@integration'
import { useState } from 'react'
import { dip, isTV } from '@/platform/device'
import {
  DEFAULT_GRID_ITEM_INFO_HEIGHT,
  SPACE_BETWEEN_GRID_ITEMS,
  SPACE_BETWEEN_GRID_ROWS,
} from '@/widgets/grid/constants'
import { createGridDimensions, type GridDimensions, getGridItemSize } from '@/widgets/grid/geometry'
import { SEARCH_GRID_PADDING_BOTTOM, SEARCH_GRID_PADDING_HORIZONTAL } from '../constants'

const createDimensions = (railStore: RailStoreV2) =>
  createGridDimensions({
    itemSize: getGridItemSize(railStore, DEFAULT_GRID_ITEM_INFO_HEIGHT),
    gridSize: { width: dip(1355), height: dip(819) },
    spaceBetweenGridRows: SPACE_BETWEEN_GRID_ROWS,
    spaceBetweenGridItems: SPACE_BETWEEN_GRID_ITEMS,
    margin: {
      marginBottom: SEARCH_GRID_PADDING_BOTTOM,
      marginLeft: SEARCH_GRID_PADDING_HORIZONTAL,
      marginRight: SEARCH_GRID_PADDING_HORIZONTAL,
    },
  })

/** The geometry of the television's result grid. The first rail fixes it. */
export const useSearchDimensions = (railStore: RailStoreV2 | undefined): GridDimensions | undefined => {
  const [dimensions, setDimensions] = useState<GridDimensions>()
  if (isTV && railStore && !dimensions) setDimensions(createDimensions(railStore))
  return dimensions
}
