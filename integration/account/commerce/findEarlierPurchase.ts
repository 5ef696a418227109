import { RevudaPurchaseStatus } from '../../../service-client/types/products'
import { isPurchasedPrice } from '../../catalogue/entities/purchaseStatus'
import { firstValue } from '../../foundation/client/firstValue'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { PurchaseStates } from '../household/paymentRouter'
import { getProductPrices, PRODUCT_PRICE_TYPES } from './productPrices'
import { type CachedPurchase, getPurchaseCache, setPurchaseCache } from './purchaseCache'
import type { PurchaseOrder } from './purchaseOrders'

/**
 * The completed or pending purchase of an order's product, if there is one. Asks the service, past the price cache,
 * and remembers what it reports for the prices that are cached.
 */
export const findEarlierPurchase = async (order: PurchaseOrder): Promise<CachedPurchase | undefined> => {
  const mediaFileId = 'ppv' in order ? order.mediaFileId : undefined
  const subscriptionId = 'ppv' in order ? undefined : order.subscriptionId
  const kind = mediaFileId ? PRODUCT_PRICE_TYPES.file : PRODUCT_PRICE_TYPES.subscription
  const prices = (await firstValue(getProductPrices(kind, [assertPresence(mediaFileId ?? subscriptionId)]))) ?? []

  const isPending = prices.some(({ purchaseStatus }) => purchaseStatus === RevudaPurchaseStatus.pendingEntitlement)
  const paid = isPending ? undefined : prices.find(isPurchasedPrice)
  if (isPending || paid) {
    const purchaseState = paid ? PurchaseStates.ok : PurchaseStates.pending
    const reported = { purchaseState, mediaFileId, subscriptionId, endDate: paid?.endDate }
    setPurchaseCache(reported)
    return reported
  }

  // The service's prices lag behind the router's answer.
  const recent = await getPurchaseCache(mediaFileId, subscriptionId)
  const state = recent?.purchaseState
  return state === PurchaseStates.ok || state === PurchaseStates.pending ? recent : undefined
}
