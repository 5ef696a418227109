import { firstValue } from '../../foundation/client/firstValue'
import { getJson } from '../../foundation/client/getJson'

export enum KeyboardType {
  login = 'login',
  password = 'password',
  search = 'search',
}

/** A key in a keyboard file: per case, what it enters and then its variants. */
interface KeyDescription {
  lower: string[]
  upper: string[]
  /** In key widths. */
  width?: number
}

export type KeyboardLayout = KeyDescription[][]
export type KeyboardFile = Partial<Record<KeyboardType, KeyboardLayout>>

export interface KeyboardKey {
  /** The text that the key enters, or "image_shift", "image_space" or "image_delete". */
  value: string
  lower: string
  upper: string
  width: number
  diacritic: { lower: string[]; upper: string[] }
  /** On an inserted variant: the value of the key that it belongs to. */
  diacriticForValue?: string
}

export type KeyGrid = KeyboardKey[][]

const toKey = ({ lower: [lower = '', ...lowers], upper: [upper = lower, ...uppers], width = 1 }: KeyDescription) => ({
  value: lower,
  lower,
  upper,
  width,
  diacritic: { lower: lowers, upper: uppers },
})

/** Fails when any of the files does. */
export const fetchLanguages = async (files: readonly (readonly [name: string, url: string])[]) =>
  Object.fromEntries(
    await Promise.all(files.map(async ([name, url]) => [name, await firstValue(getJson<KeyboardFile>(url))] as const)),
  )

export const initKeyboard = (layout: KeyboardLayout) => ({
  fullWidth: Math.max(0, ...layout.map(row => row.reduce((sum, { width = 1 }) => sum + width, 0))),
  fullHeight: layout.length,
  firstFocusIndexX: 0,
  firstFocusIndexY: 0,
})

export const setupKeyboard = (layout: KeyboardLayout): KeyGrid => layout.map(row => row.map(toKey))

export const changeKeyCase = (grid: KeyGrid, isShift: boolean) => {
  for (const key of grid.flat()) key.value = isShift ? key.upper : key.lower
}

/** Inserts the variants to the right of their key. */
export const addDiacriticToKeyboard = (
  grid: KeyGrid,
  originValue: string,
  variants: readonly string[],
  row: number,
  column: number,
) => {
  const keys = variants.map(value => ({
    ...toKey({ lower: [value.toLowerCase()], upper: [value.toUpperCase()] }),
    value,
    diacriticForValue: originValue,
  }))
  grid[row]?.splice(column + 1, 0, ...keys)
}

export const removeDiacriticFromKeyboard = (grid: KeyGrid, isShift: boolean) => {
  for (const [index, row] of grid.entries()) grid[index] = row.filter(key => key.diacriticForValue === undefined)
  changeKeyCase(grid, isShift)
}
