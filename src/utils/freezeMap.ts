/** A copy of the map whose type allows no change. */
export const freezeMap = <Key, Value>(map: ReadonlyMap<Key, Value>): ReadonlyMap<Key, Value> =>
  Object.freeze(new Map(map))
