import { getCacheValue, setCacheValue, vordalGetLocalCache } from '../../foundation/cache/localCache'
import { PurchaseStates } from '../household/paymentRouter'

/** What the payment router has answered to a purchase, kept until the service's prices reflect it. */
export interface CachedPurchase {
  purchaseState: `${PurchaseStates}`
  /** Set for a rental, as is `endDate` (seconds since 1970). */
  mediaFileId?: number
  endDate?: number
  subscriptionId?: number | string
}

/** How long after a payment the service's prices may still show its product as unpaid. */
export const PRICES_LAG_MS = 120_000

const toKey = (id: number | string | undefined) => `purchase_${id}`

/** Whether an order is still open is another question: `findPurchase` answers it. */
export const setPurchaseCache = (purchase: CachedPurchase, lifetimeMs = PRICES_LAG_MS) => {
  if (purchase.purchaseState === PurchaseStates.error) return
  setCacheValue(toKey(purchase.mediaFileId || purchase.subscriptionId), purchase, lifetimeMs)
}

export const forgetPurchase = ({ mediaFileId, subscriptionId }: Omit<CachedPurchase, 'purchaseState'>) =>
  vordalGetLocalCache().removeItem(toKey(mediaFileId || subscriptionId))

export const getPurchaseCache = async (
  mediaFileId?: number,
  subscriptionId?: number | string,
): Promise<CachedPurchase | undefined> => {
  const id = mediaFileId || subscriptionId
  const purchase = await getCacheValue<CachedPurchase>(toKey(id), { purchaseState: PurchaseStates.pending })
  // Media files and subscriptions share the keys, and their ids can collide.
  const ownId = mediaFileId ? purchase?.mediaFileId : purchase?.subscriptionId
  return purchase && String(ownId) === String(id) ? purchase : undefined
}
