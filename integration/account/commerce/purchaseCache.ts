import { getCacheValue, setCacheValue } from '../../foundation/cache/localCache'
import { PurchaseStates } from '../household/paymentRouter'

/** What came of a purchase, until the service itself knows of it. */
export interface CachedPurchase {
  purchaseState: `${PurchaseStates}`
  /** Of a rental, with the end of it in seconds since 1970. */
  mediaFileId?: number
  endDate?: number
  subscriptionId?: number | string
}

const LIFETIME_MS = 120_000

const toKey = (id: number | string | undefined) => `purchase_${id}`

export const setPurchaseCache = (purchase: CachedPurchase) => {
  if (purchase.purchaseState === PurchaseStates.error) return
  setCacheValue(toKey(purchase.mediaFileId || purchase.subscriptionId), purchase, LIFETIME_MS)
}

export const getPurchaseCache = async (
  mediaFileId?: number,
  subscriptionId?: number | string,
): Promise<CachedPurchase | undefined> => {
  const id = mediaFileId || subscriptionId
  const purchase = await getCacheValue<CachedPurchase>(toKey(id))
  // Media files and subscriptions share the keys, and their numbers can meet.
  const ownId = mediaFileId ? purchase?.mediaFileId : purchase?.subscriptionId
  return purchase && String(ownId) === String(id) ? purchase : undefined
}
