import { useMemo } from 'react'
import type { FocusableId } from '@/focus/focusableId'
import { getFocusableId } from '@/widgets/grid/getFocusableId'
import { createKeyboardKeyFocusableId, type SearchKeyRows } from './keys'

export const GRID_DEFAULT_FOCUSABLE_ID = getFocusableId(0)

export const getNextFocusRight = (column: number, rowLength: number): FocusableId | undefined =>
  column === rowLength - 1 ? GRID_DEFAULT_FOCUSABLE_ID : undefined

/** The focus leaves the keyboard only to the right. Without an id, the platform finds the nearest key. */
export const useKeyboardFocus = (rows: SearchKeyRows | undefined) =>
  useMemo(() => {
    const stayIf = (isAtEdge: boolean, row: number, column: number) => {
      const key = rows?.[row]?.[column]
      return isAtEdge && key ? createKeyboardKeyFocusableId(key) : undefined
    }
    return {
      getNextFocusRight,
      getNextFocusLeft: (row: number, column: number) => stayIf(column === 0, row, column),
      getNextFocusUp: (row: number, column: number) => stayIf(row === 0, row, column),
      getNextFocusDown: (row: number, column: number, numberOfRows: number) =>
        stayIf(row === numberOfRows - 1, row, column),
    }
  }, [rows])

export interface KeyboardFocusManager extends ReturnType<typeof useKeyboardFocus> {
  onFocus?: (() => void) | undefined
  /** The default key takes the focus when this turns true. */
  requestFocusOnDefault: boolean
}
