import { type GridFocusManager, useGridFocusState } from './GridFocusManager'

export interface GridFocusOptions {
  /** The number of loaded items. */
  gridLength: number
  numberOfColumns: number
  totalItemsCount: number
  /** Called for Up in the first row. */
  onRequestFocusFromTopMenu: () => void
}

/** Left and Right wrap around the rows. Right may reach an item that is still loading; Down never does. */
export const useGridFocus = (options: GridFocusOptions): { gridFocusManager: GridFocusManager } => {
  const { gridLength, numberOfColumns, totalItemsCount, onRequestFocusFromTopMenu } = options
  return {
    gridFocusManager: {
      ...useGridFocusState(),
      getNextFocusRight: index => (index >= totalItemsCount - 1 ? index : index + 1),
      getNextFocusLeft: index => Math.max(index - 1, 0),
      getNextFocusDown: index => (index >= gridLength - numberOfColumns ? index : index + numberOfColumns),
      getNextFocusUp: index => {
        if (index >= numberOfColumns) return index - numberOfColumns
        onRequestFocusFromTopMenu()
        return index
      },
    },
  }
}
