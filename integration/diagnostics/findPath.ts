const MAX_DEPTH = 5

const isSearchable = (value: unknown): value is object =>
  (typeof value === 'object' && value !== null) || typeof value === 'function'

/** Observable fields are accessors of the class, with getter and setter: `Object.keys` leaves them out. */
const accessorsOf = (instance: object): string[] => {
  const prototype = Object.getPrototypeOf(instance)
  if (!prototype || prototype === Object.prototype) return []
  const own = Object.entries(Object.getOwnPropertyDescriptors(prototype))
  return [...own.filter(([, { get, set }]) => get && set).map(([name]) => name), ...accessorsOf(prototype)]
}

/** The keys that lead from the root to the target, depth first, five at most. */
export const findPath = (
  target: unknown,
  root: unknown,
  path: string[] = [],
  depth = 0,
  searched = new Map<object, number>(),
): string[] | undefined => {
  if (!isSearchable(root) || depth >= MAX_DEPTH) return undefined
  // Stores refer to each other: from where the search has been with as many steps left, nothing new is in reach.
  if ((searched.get(root) ?? MAX_DEPTH) <= depth) return undefined
  searched.set(root, depth)
  for (const key of [...Object.keys(root), ...accessorsOf(root)]) {
    const value = (root as Record<string, unknown>)[key]
    if (value === target) return [...path, key]
    const found = findPath(target, value, [...path, key], depth + 1, searched)
    if (found) return found
  }
  return undefined
}
