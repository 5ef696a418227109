import type { StyleProp, ViewStyle } from 'react-native'
import type { DrawnKey, QwertyKey } from './QwertyKey'

export const PREV_KEY_ID = 'prev'
export const NEXT_KEY_ID = 'next'

interface KeyRowsContent {
  characterRows: QwertyKey[][]
  topDomains: string[]
  /** Without a title, there is no key that shows the password. */
  titles: { language: string; specialChars: string; reveal?: string | undefined; prev: string; next: string }
  prevStyle?: StyleProp<ViewStyle>
  nextStyle?: StyleProp<ViewStyle>
}

/** The character rows, then the domains, the two switches, and Back and Next. */
export const buildKeyRows = (content: KeyRowsContent): DrawnKey[][] => {
  const { characterRows, topDomains, titles } = content
  return [
    ...characterRows.map((row, rowIndex) => row.map((key, index) => ({ ...key, id: `${rowIndex}.${index}` }))),
    topDomains.map((text, index) => ({ id: `domain.${index}`, text, width: index === 1 ? 4 : 3 })),
    [
      { id: 'language', action: 'language', text: titles.language, width: titles.reveal ? 3 : 5, nextFocusDown: true },
      { id: 'specialChars', action: 'specialChars', text: titles.specialChars, width: titles.reveal ? 2 : 5 },
      ...(titles.reveal ? [{ id: 'reveal', action: 'reveal', text: titles.reveal, width: 5 } as const] : []),
    ],
    [
      { id: PREV_KEY_ID, action: 'prev', text: titles.prev, width: 4.6, style: content.prevStyle },
      { id: NEXT_KEY_ID, action: 'next', text: titles.next, width: 4.6, style: content.nextStyle },
    ],
  ]
}

/** Undefined without character rows. */
export const findCenterKey = (rows: DrawnKey[][]): DrawnKey | undefined => {
  const row = rows[Math.floor(rows.length / 2) - 2]
  return row?.[Math.floor(row.length / 2) - 1]
}

/**
 * The accented variant that replaces a key. Variants start straight above their key and run to the right; those that
 * don't fit into the row go on to the left.
 */
export const findVariant = (
  rows: QwertyKey[][],
  rowIndex: number,
  columnIndex: number,
  diacritics: string[] | undefined,
): string | undefined => {
  const row = rows[rowIndex]
  const rowBelow = rows[rowIndex + 1]
  if (!diacritics || !row?.[columnIndex]?.text || !rowBelow?.[columnIndex]) return undefined
  const keyColumn = rowBelow.findIndex(key => key.diacritics?.join() === diacritics.join())
  if (keyColumn < 0) return undefined
  const lastColumn = Math.min(row.length, rowBelow.length) - 1
  return diacritics[columnIndex >= keyColumn ? columnIndex - keyColumn : lastColumn - columnIndex]
}
