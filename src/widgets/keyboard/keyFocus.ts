/*
 * Translates places in the rows of keys into focus ids. `getLocations` names the place to wrap to,
 * and the map from `indexKeysByLocation` leads from there to a key. That map has to be built from
 * the same rows and prefix that `getFocusTargets` receives, or the lookups miss.
 */
import type { FocusableId } from '@/focus/focusableId'
import { getLocations, toLocation } from './getLocations'
import { NEXT_KEY_ID, PREV_KEY_ID } from './keyRows'
import type { DrawnKey } from './QwertyKey'

export const toKeyFocusableId = (id: string): FocusableId => ({ group: 'QwertyKeyboard', id })

export const indexKeysByLocation = (rows: DrawnKey[][], prefix: string): Map<string, DrawnKey> =>
  new Map(rows.flatMap((row, rowIndex) => row.map((key, index) => [toLocation(prefix, rowIndex, index), key])))

export interface DrawnKeyboard {
  rows: DrawnKey[][]
  prefix: string
  buttonsRefsByIndex: ReadonlyMap<string, DrawnKey>
  nextDisabled: boolean
  /** The domain key that last completed a valid address. */
  lastPressedLocation: string | undefined
}

/** Where the arrows lead from a key. At the edges they wrap around; elsewhere the platform finds the neighbour. */
export const getFocusTargets = (keyboard: DrawnKeyboard, key: DrawnKey, rowIndex: number, columnIndex: number) => {
  const { rows, prefix, nextDisabled } = keyboard
  const rowLength = rows.length
  const columnLength = rows[rowIndex]?.length ?? 0
  const wraps = getLocations({ prefix, rowIndex, columnIndex, rowLength, columnLength, nextDisabled })

  const idAt = (location: string | undefined) => (location ? keyboard.buttonsRefsByIndex.get(location)?.id : undefined)
  // Where the wrap finds no key, the key targets itself and the focus stays put.
  const wrapIf = (isAtEdge: boolean, location: string | undefined) =>
    isAtEdge ? (idAt(location) ?? key.id) : undefined
  const toTarget = (id: string | undefined) => (id ? toKeyFocusableId(id) : undefined)

  // Up and down share one location, since `getLocations` returns a single vertical one. From the
  // first of five rows Up leads to `[4][1]`, or to `[4][0]` while Next is disabled.
  const up = wrapIf(rowIndex === 0, wraps.nexFocusVerticalLocation)
  const down = wrapIf(rowIndex === rowLength - 1, wraps.nexFocusVerticalLocation)
  const left = wrapIf(columnIndex === 0, wraps.nextFocusHorizontalLocation)
  const right = wrapIf(columnIndex === columnLength - 1, wraps.nextFocusHorizontalLocation)
  // The key's own flags take precedence over wrapping. Until a domain key has completed an
  // address, Up from a flagged key has no target.
  return {
    nextFocusUp: toTarget(key.nextFocusUp ? idAt(keyboard.lastPressedLocation) : up),
    nextFocusDown: toTarget(key.nextFocusDown && !nextDisabled ? NEXT_KEY_ID : down),
    nextFocusLeft: toTarget(key.nextFocusUp ? PREV_KEY_ID : left),
    nextFocusRight: toTarget(key.nextFocusUp ? PREV_KEY_ID : right),
  }
}
