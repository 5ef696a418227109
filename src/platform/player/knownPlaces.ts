/**
 * The places in seconds that the service can have from this device, by the title's or the recording's id: the one that
 * was loaded before the title played, and the last that the service has taken. Where it has another one by now, another
 * device has gone on with the title.
 */
const places = new Map<string, readonly number[]>()

/** Titles that have begun without a word from the service about their place. */
const awaited = new Set<string>()

export const knownPlaces = {
  /** The title has played on this device. */
  has: (id: string): boolean => places.has(id),

  isKnown: (id: string, place: number): boolean => places.get(id)?.includes(place) ?? false,

  /** The title is about to play. */
  addLoaded: (id: string, place: number): void => {
    places.set(id, [...(places.get(id) ?? []), place])
    awaited.delete(id)
  },

  /** From now on the service has no other place from this device. */
  setTold: (id: string, place: number): void => void places.set(id, [place]),

  /** The service may have a place that is further on, which no bookmark of this device may replace. */
  isAwaited: (id: string): boolean => awaited.has(id),

  setAwaited: (id: string, isAwaited: boolean): void => void (isAwaited ? awaited.add(id) : awaited.delete(id)),
}
