import type { RailStoreV2 } from '@integration'
import type { ViewStyle } from 'react-native'
import { dip, SCREEN_HEIGHT_TV, SCREEN_WIDTH_TV } from '@/platform/device'
import {
  DEFAULT_GRID_ITEM_INFO_HEIGHT,
  GRID_BOTTOM_PADDING,
  GRID_HORIZONTAL_PADDING,
  GRID_TITLE_TOP_PADDING,
  SPACE_BETWEEN_GRID_ITEMS,
  SPACE_BETWEEN_GRID_ROWS,
} from './constants'

interface Size {
  width: number
  height: number
}

export interface GridDimensionsParams {
  /** One card, including its texts. */
  itemSize: Size
  /** The area in which the grid scrolls. */
  gridSize: Size
  spaceBetweenGridRows: number
  spaceBetweenGridItems: number
  margin: { marginLeft: number; marginRight: number; marginBottom: number }
}

export interface GridDimensions {
  readonly columnWidth: number
  readonly rowHeight: number
  readonly numberOfColumns: number
  /** Whole rows only. */
  readonly numberOfRowsInView: number
  /** Includes the row that is partly visible. */
  readonly maxItemsInView: number
  readonly margin: GridDimensionsParams['margin']
}

type RailImageSize = Pick<RailStoreV2, 'railHeight' | 'itemDefaultWidth'>

export const createGridDimensions = (params: GridDimensionsParams): GridDimensions => {
  const { itemSize, gridSize, margin } = params
  const rowHeight = itemSize.height + params.spaceBetweenGridRows
  const columnWidth = itemSize.width + params.spaceBetweenGridItems
  // Reserves one unit per column, so a grid that would only just fit gets one column fewer.
  const numberOfColumns = Math.max(1, Math.floor((gridSize.width - gridSize.width / columnWidth) / columnWidth))
  const numberOfRowsInView = Math.floor(gridSize.height / rowHeight)
  const maxItemsInView = numberOfColumns * (numberOfRowsInView + 1)
  return { columnWidth, rowHeight, numberOfColumns, numberOfRowsInView, maxItemsInView, margin }
}

export const getGridItemSize = ({ railHeight, itemDefaultWidth }: RailImageSize, infoHeight: number): Size => ({
  height: dip(railHeight) + infoHeight,
  width: dip(itemDefaultWidth),
})

/** A television grid that fills the screen below a bar of the height `topOffset`. */
export const getGridScreenTVDefaultParams = (
  railStore: RailImageSize,
  topOffset: number,
  infoHeight = DEFAULT_GRID_ITEM_INFO_HEIGHT,
): GridDimensionsParams => ({
  itemSize: getGridItemSize(railStore, infoHeight),
  gridSize: {
    height: SCREEN_HEIGHT_TV - GRID_TITLE_TOP_PADDING - GRID_BOTTOM_PADDING - topOffset,
    width: SCREEN_WIDTH_TV - GRID_HORIZONTAL_PADDING,
  },
  spaceBetweenGridRows: SPACE_BETWEEN_GRID_ROWS,
  spaceBetweenGridItems: SPACE_BETWEEN_GRID_ITEMS,
  margin: {
    marginRight: GRID_HORIZONTAL_PADDING,
    marginLeft: GRID_HORIZONTAL_PADDING,
    marginBottom: GRID_BOTTOM_PADDING,
  },
})

/**
 * The item count to scroll by. Where only one row fits, a partly filled last row counts as full: it must come to the
 * top too, or its cards would be cut off.
 */
export const getScrollableCount = (count: number, { numberOfRowsInView, numberOfColumns }: GridDimensions): number =>
  numberOfRowsInView < 2 ? count + numberOfColumns - 1 : count

export const getRow = (index: number, numberOfColumns: number): number => Math.floor(index / numberOfColumns)

export const getItemTopPosition = (index: number, rowHeight: number, numberOfColumns: number): number =>
  rowHeight * getRow(index, numberOfColumns)

export const getItemLeftPosition = (index: number, columnWidth: number, numberOfColumns: number): number =>
  columnWidth * (index % numberOfColumns)

/** The box of one television cell. */
export const getGridItemStyle = ({ columnWidth, rowHeight }: GridDimensions): ViewStyle => ({
  width: columnWidth,
  height: rowHeight,
  paddingStart: SPACE_BETWEEN_GRID_ITEMS,
  paddingTop: SPACE_BETWEEN_GRID_ROWS,
  overflow: 'visible',
})
