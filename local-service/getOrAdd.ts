/**
 * Returns the value under a key, creating and storing it first if `get` gives `undefined`.
 */
interface MapLike<K, V> {
  get(key: K): V | undefined
  set(key: K, value: V): unknown
}

export const getOrAdd = <K, V>(map: MapLike<K, V>, key: K, create: () => V): V => {
  const found = map.get(key)
  if (found !== undefined) return found
  const created = create()
  map.set(key, created)
  return created
}
