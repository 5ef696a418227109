import { FocusableGroups } from '@/focus/FocusableGroups'
import type { FocusableId } from '@/focus/focusableId'

/** A key as the operator's layout files describe it. */
export interface SearchKey {
  /** The label, which is also the typed text and the focus id, and then the letter's variants, such as umlauts. */
  lower: string[]
  /** In key units. */
  width?: number
}

export type SearchKeyRows = SearchKey[][]

export interface SearchKeyboards {
  search: SearchKeyRows
}

export enum KeyboardTypeEnum {
  login = 'login',
  password = 'password',
  search = 'search',
}

/** Inputs that are not typed characters. */
export const SpecialSearchKeyEnum = { space: 'keyboardSpace', backspace: 'keyboardBackspace', voice: 'voice' } as const

const toKey = (label: string, width?: number): SearchKey => ({ lower: [label], width })

/** Enough to search with, where the operator's own layout is missing. */
export const BASIC_KEYBOARDS: SearchKeyboards = {
  search: [
    ...['abcdef', 'ghijkl', 'mnopqr', 'stuvwx', 'yz1234', '567890'].map(row => [...row].map(letter => toKey(letter))),
    [toKey('image_space', 3), toKey('image_delete', 3)],
  ],
}

/** Gives the variants keys of their own, between the letters and the row with the icons. */
export const withVariantKeys = (rows: SearchKeyRows): SearchKeyRows => {
  const labels = rows.flat().map(getKeyboardKeyLabel)
  const variants = new Set(rows.flat().flatMap(({ lower }) => lower.slice(1)))
  const keys = [...variants].filter(letter => !labels.includes(letter)).map(letter => toKey(letter))
  const rowLength = Math.max(...rows.map(row => row.length))
  const added: SearchKeyRows = []
  while (keys.length) added.push(keys.splice(0, rowLength))
  const iconRow = rows.findIndex(row => row.some(key => isIconLabel(getKeyboardKeyLabel(key))))
  return rows.toSpliced(iconRow < 0 ? rows.length : iconRow, 0, ...added)
}

export const KEYBOARD_DEFAULT_ROW_INDEX = 1
export const KEYBOARD_DEFAULT_COLUMN_INDEX = 0

export const getKeyboardKeyLabel = ({ lower }: SearchKey): string => String(lower[0])

export const isIconLabel = (label: string): boolean => label.includes('image')

/** Also the value that the icon key enters. */
export const getIconName = (label: string) =>
  label.includes('delete') ? SpecialSearchKeyEnum.backspace : SpecialSearchKeyEnum.space

export const createKeyboardKeyFocusableId = (key: SearchKey): FocusableId => ({
  group: FocusableGroups.searchKeyboardButtons,
  id: getKeyboardKeyLabel(key),
})
