/**
 * The places in seconds that the service can have from this device, by the title's or the recording's id: the one that
 * was loaded before the title played, and the last that the service has taken. Where it has another one by now, another
 * device has gone on with the title.
 */
const places = new Map<string, readonly number[]>()

/** Titles that went on without a word from the service about their place, and where, in seconds. */
const awaited = new Map<string, number>()

/** Where this device has been last in titles, in seconds, while that is being sent to the service. */
const sending = new Map<string, number>()

/** Whoever has moved further than this from there stays, whatever place comes. */
export const OPENING_S = 30

export const knownPlaces = {
  /** The title has played on this device. */
  has: (id: string): boolean => places.has(id),

  get: (id: string): readonly number[] => places.get(id) ?? [],

  isKnown: (id: string, place: number): boolean => knownPlaces.get(id).includes(place),

  addLoaded: (id: string, place: number): void => void places.set(id, [...(places.get(id) ?? []), place]),

  /** From now on the service has no other place from this device. */
  setTold: (id: string, place: number): void => void places.set(id, [place]),

  /** While it is set, the service may have a newer place, which no bookmark of this device may replace. */
  getAwaitedFrom: (id: string): number | undefined => awaited.get(id),

  setAwaited: (id: string, from: number): void => void awaited.set(id, from),

  endWait: (id: string): void => void awaited.delete(id),

  getSending: (id: string): number | undefined => sending.get(id),

  setSending: (id: string, place: number): void => void sending.set(id, place),

  /** Unless the viewer has moved on from there since. */
  endSending: (id: string, place = sending.get(id)): void => {
    if (sending.get(id) === place) sending.delete(id)
  },
}
