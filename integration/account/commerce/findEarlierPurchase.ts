import { RevudaPurchaseStatus } from '../../../service-client/types/products'
import { isPurchasedPrice } from '../../catalogue/entities/purchaseStatus'
import { firstValue } from '../../foundation/client/firstValue'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { PurchaseStates } from '../household/paymentRouter'
import { findPurchase, followOrder, type Product } from './orders'
import { getProductPrices, PRODUCT_PRICE_TYPES } from './productPrices'
import { type CachedPurchase, setPurchaseCache } from './purchaseCache'

const { ok, pending } = PurchaseStates

const isUnderWay = (purchase: CachedPurchase | undefined) =>
  purchase?.purchaseState === ok || purchase?.purchaseState === pending ? purchase : undefined

/**
 * The completed or pending purchase of a product, if there is one. Asks the service, past the price cache, and
 * remembers what it reports for the prices that are cached.
 */
export const findEarlierPurchase = async (product: Product): Promise<CachedPurchase | undefined> => {
  const { mediaFileId, subscriptionId } = product
  const kind = mediaFileId ? PRODUCT_PRICE_TYPES.file : PRODUCT_PRICE_TYPES.subscription
  const known = isUnderWay(await findPurchase(product))
  const prices = await firstValue(getProductPrices(kind, [assertPresence(mediaFileId ?? subscriptionId)])).catch(
    error => {
      if (known) return undefined
      throw error
    },
  )
  // A price without a status doesn't say whether the product is paid.
  const stated = prices?.filter(({ purchaseStatus }) => purchaseStatus !== undefined)
  if (!stated) return known

  const listed = stated.find(({ purchaseStatus }) => purchaseStatus === RevudaPurchaseStatus.pendingEntitlement)
  const paid = listed ? undefined : stated.find(isPurchasedPrice)
  const price = listed ?? paid ?? stated[0]
  if (price) await followOrder(product, price)
  // The service's prices lag behind the router's answer.
  if (!listed && !paid) return isUnderWay(await findPurchase(product))
  const reported = { purchaseState: paid ? ok : pending, mediaFileId, subscriptionId, endDate: paid?.endDate }
  setPurchaseCache(reported)
  return reported
}
