import { isObservableObject, isObservableProp } from 'mobx'

const MAX_DEPTH = 5

const isSearchable = (value: unknown): value is object =>
  (typeof value === 'object' && value !== null) || typeof value === 'function'

/** Observable fields are accessors of the class: `Object.keys` leaves them out. */
const observablesOf = (instance: object): string[] => {
  const names: string[] = []
  for (let owner = instance; owner; owner = Object.getPrototypeOf(owner))
    names.push(...Object.getOwnPropertyNames(owner).filter(name => isObservableProp(instance, name)))
  return names
}

/** The fields of a plain object, of a store, or of a facade, which holds its store behind a getter. */
const keysOf = (instance: object): string[] => [
  ...Object.keys(instance),
  ...(isObservableObject(instance) ? observablesOf(instance) : []),
  ...('originalStore' in instance ? ['originalStore'] : []),
]

/** The keys that lead from the root to the target, depth first, five at most. */
export const findPath = (
  target: unknown,
  root: unknown,
  path: string[] = [],
  depth = 0,
  searched = new Map<object, number>(),
): string[] | undefined => {
  if (!isSearchable(root) || depth >= MAX_DEPTH) return undefined
  // Stores refer to each other: skip objects already visited with at least as many steps left.
  if ((searched.get(root) ?? MAX_DEPTH) <= depth) return undefined
  searched.set(root, depth)
  for (const key of keysOf(root)) {
    const value = (root as Record<string, unknown>)[key]
    if (value === target) return [...path, key]
    const found = findPath(target, value, [...path, key], depth + 1, searched)
    if (found) return found
  }
  return undefined
}
