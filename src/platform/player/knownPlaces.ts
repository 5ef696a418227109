/**
 * The places in seconds that the service can have from this device, by the title's or the recording's id: the one that
 * was loaded before the title played, and the last that the service has taken. Where it has another one by now, another
 * device has gone on with the title.
 */
const places = new Map<string, readonly number[]>()

export const knownPlaces = {
  /** The title has played on this device. */
  has: (id: string): boolean => places.has(id),

  isKnown: (id: string, place: number): boolean => places.get(id)?.includes(place) ?? false,

  /** The title is about to play. */
  addLoaded: (id: string, place: number): void => void places.set(id, [...(places.get(id) ?? []), place]),

  /** From now on the service has no other place from this device. */
  setTold: (id: string, place: number): void => void places.set(id, [place]),
}
