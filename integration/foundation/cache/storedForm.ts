import type { KeyValueStorage } from './KeyValueStorage'

/** An example with at least the fields that its readers can't do without. */
export type FormOf<T> = T extends readonly unknown[]
  ? { [Index in keyof T]?: FormOf<T[Index]> }
  : T extends object
    ? { [Name in keyof T]?: FormOf<T[Name]> }
    : T

/**
 * Whether a stored value looks like the example. An older version, or an interrupted write, may have left anything.
 * `[x]` stands for any number of x, a longer list for exactly these items.
 */
export const hasFormOf = <T>(value: unknown, example: FormOf<T> | undefined): value is T => {
  if (example === undefined) return true
  if (Array.isArray(example)) {
    if (!Array.isArray(value)) return false
    return example.length > 1
      ? example.every((part, index) => hasFormOf(value[index], part))
      : value.every(item => hasFormOf(item, example[0]))
  }
  if (typeof value !== typeof example || value === null || Array.isArray(value)) return false
  if (typeof example !== 'object') return true
  return Object.entries(example as object).every(([name, part]) => hasFormOf((value as never)[name], part))
}

export const parseStored = <T>(text: string, example: FormOf<T>): T | undefined => {
  try {
    const value: unknown = JSON.parse(text)
    return hasFormOf<T>(value, example) ? value : undefined
  } catch {
    return undefined
  }
}

/** What can't be read counts as absent. It is removed, because it would fail at every start. */
export const readStored = <T>(
  storage: Pick<KeyValueStorage, 'getItem' | 'removeItem'>,
  key: string,
  example: FormOf<T>,
): T | undefined => {
  const text = storage.getItem(key)
  const value = text ? parseStored<T>(text, example) : undefined
  if (text && value === undefined) storage.removeItem(key)
  return value
}
