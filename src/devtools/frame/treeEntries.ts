export interface TreeEntry {
  name: string
  value: unknown
}

/** Larger collections are split into groups of this size. */
const COLLECTION_LIMIT = 150

/** The entries of an array, map or object; undefined for empty ones and for primitives. */
export const getEntries = (value: unknown): TreeEntry[] | undefined => {
  if (typeof value !== 'object' || value === null) return undefined
  const pairs: [string, unknown][] = value instanceof Map ? [...value] : Object.entries(value)
  return pairs.length ? pairs.map(([name, content]) => ({ name, value: content })) : undefined
}

export const splitEntries = (entries: TreeEntry[]): TreeEntry[] => {
  if (entries.length <= COLLECTION_LIMIT) return entries
  const parts: TreeEntry[] = []
  for (let start = 0; start < entries.length; start += COLLECTION_LIMIT) {
    const part = entries.slice(start, start + COLLECTION_LIMIT)
    parts.push({
      name: `${start + 1} – ${start + part.length}`,
      value: new Map(part.map(({ name, value }) => [name, value])),
    })
  }
  return parts
}
