/** "Ada, Bo, Cleo...": the first names of a list. */
export const formatSlicedList = (list: readonly string[], count: number, hasEllipsis = false): string =>
  list.slice(0, count).join(', ') + (hasEllipsis && list.length > count ? '...' : '')

/** An array of `count` nulls, for rendering placeholders. */
export const generateArray = (count: number): null[] => Array.from({ length: count }, () => null)

export const keyExtractorIdNumber = ({ id }: { id: number }): string => String(id)

export const shuffleArray = <T>(list: readonly T[]): T[] => {
  const shuffled = [...list]
  for (let last = shuffled.length - 1; last > 0; last--) {
    const chosen = Math.floor(Math.random() * (last + 1))
    ;[shuffled[last], shuffled[chosen]] = [shuffled[chosen] as T, shuffled[last] as T]
  }
  return shuffled
}

/** Whether both hold the same values in any order. Sorts both arrays in place. */
export const areArraysEqual = (a: unknown[], b: unknown[]): boolean =>
  JSON.stringify(a.sort()) === JSON.stringify(b.sort())
