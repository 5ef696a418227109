import { EMPTY, type Observable, of } from 'rxjs'
import { getNow } from '../../../service-client/core/serviceTime'
import type { RevudaSubscription } from '../../../service-client/types/products'

/** Selects subscriptions by a media file that they contain, or by id. */
export type SubscriptionQuery = { mediaFileId: number } | { subscriptionIds: readonly string[] }

interface Entry<T> {
  value: T
  /** Milliseconds since 1970. */
  expiry: number
}

const LIFETIME_MS = 15 * 60_000

const subscriptions = new Map<string, Entry<RevudaSubscription>>()
/** The ids of the subscriptions that contain a media file. */
const idsByFile = new Map<number, Entry<string[]>>()

const read = <K, T>(entries: Map<K, Entry<T>>, key: K): T | undefined => {
  const entry = entries.get(key)
  if (entry && getNow() > entry.expiry) entries.delete(key)
  return entries.get(key)?.value
}

/** All of them in the given order, or no value when one is missing. */
export const getSubscriptionCache = (query: SubscriptionQuery): Observable<RevudaSubscription[]> => {
  const ids = 'mediaFileId' in query ? read(idsByFile, query.mediaFileId) : query.subscriptionIds
  if (!ids) return EMPTY
  const known = ids.flatMap(id => read(subscriptions, String(id)) ?? [])
  return known.length === ids.length ? of(known) : EMPTY
}

export const setSubscriptionCache = (query: SubscriptionQuery, received: readonly RevudaSubscription[]) => {
  const expiry = getNow() + LIFETIME_MS
  for (const subscription of received) subscriptions.set(String(subscription.id), { value: subscription, expiry })
  if ('mediaFileId' in query) idsByFile.set(query.mediaFileId, { value: received.map(({ id }) => String(id)), expiry })
}
