import { RevudaPurchaseStatus, RevudaSubscriptionPrice } from '../../../service-client/types/products'
import { isPurchasedPrice } from '../../catalogue/entities/purchaseStatus'
import { firstValue } from '../../foundation/client/firstValue'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { QelError } from '../../foundation/errors/QelError'
import { insist } from '../../foundation/loads/insist'
import { PurchaseStates } from '../household/paymentRouter'
import { getSubscriptionEntitlements } from './householdSubscriptions'
import { findPurchase, followOrder, type Product } from './orders'
import { getProductPrices, PRODUCT_PRICE_TYPES } from './productPrices'
import { type CachedPurchase, setPurchaseCache } from './purchaseCache'

const { ok, pending } = PurchaseStates

const isUnderWay = (purchase: CachedPurchase | undefined) =>
  purchase?.purchaseState === ok || purchase?.purchaseState === pending ? purchase : undefined

const isPriceMissing = (error: unknown) => error instanceof QelError

/** Whatever is for rent has a price, so an empty list doesn't say that nobody has rented it: the service is asked again. */
const loadFilePrices = (mediaFileId: number) =>
  insist(async () => {
    const prices = await firstValue(getProductPrices(PRODUCT_PRICE_TYPES.file, [mediaFileId]))
    if (!prices?.length) throw new QelError(`The service tells no price of file ${mediaFileId}`)
    return prices
  }, isPriceMissing)

/** A plan may have none. Then the household's plans tell whether it has this one. */
const loadPlanPrices = async (subscriptionId: number | string) => {
  const prices = await firstValue(getProductPrices(PRODUCT_PRICE_TYPES.subscription, [subscriptionId]))
  if (prices?.length) return prices
  const plans = await getSubscriptionEntitlements()
  const isOwned = plans?.some(({ productId }) => productId === String(subscriptionId))
  return isOwned ? [new RevudaSubscriptionPrice({ purchaseStatus: RevudaPurchaseStatus.subscriptionPurchased })] : []
}

/**
 * The completed or pending purchase of a product, if there is one. Asks the service, past the price cache, and
 * remembers what it reports for the prices that are cached.
 */
export const findEarlierPurchase = async (product: Product): Promise<CachedPurchase | undefined> => {
  const { mediaFileId, subscriptionId } = product
  const known = isUnderWay(await findPurchase(product))
  const load = mediaFileId ? loadFilePrices(mediaFileId) : loadPlanPrices(assertPresence(subscriptionId))
  const prices = await load.catch(error => {
    if (known) return undefined
    throw error
  })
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
