/** The prefix is "0" while letters are shown, and "1" for special characters. */
export const toLocation = (prefix: string, rowIndex: number, columnIndex: number): string =>
  `btn${prefix}[${rowIndex}][${columnIndex}]`

interface KeyPosition {
  prefix?: string
  rowIndex: number
  columnIndex: number
  /** The number of rows. */
  rowLength: number
  /** The number of keys in this key's row. */
  columnLength: number
  nextDisabled?: boolean
}

/** Where the focus wraps to when an arrow leads over the keyboard's edge. The last row holds Back and Next. */
export const getLocations = (position: KeyPosition) => {
  const { prefix = '', rowIndex, columnIndex, rowLength, columnLength, nextDisabled = false } = position
  const lastRow = rowLength - 1
  const lastColumn = columnLength - 1

  const findHorizontal = () => {
    if (columnIndex === 0) return toLocation(prefix, rowIndex, rowIndex === lastRow && nextDisabled ? 0 : lastColumn)
    return columnIndex === lastColumn ? toLocation(prefix, rowIndex, 0) : undefined
  }
  const findVertical = () => {
    if (rowIndex === 0) return toLocation(prefix, lastRow, nextDisabled ? 0 : 1)
    return rowIndex === lastRow ? toLocation(prefix, 0, 0) : undefined
  }
  return { nextFocusHorizontalLocation: findHorizontal(), nexFocusVerticalLocation: findVertical() }
}
