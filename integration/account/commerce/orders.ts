import { getNow } from '../../../service-client/core/serviceTime'
import { RevudaPurchaseStatus } from '../../../service-client/types/products'
import { isPurchasedPrice } from '../../catalogue/entities/purchaseStatus'
import { stores } from '../../container'
import { getCacheValue, setCacheValue, vordalGetLocalCache } from '../../foundation/cache/localCache'
import { PurchaseStates } from '../household/paymentRouter'
import { type CachedPurchase, forgetPurchase, getPurchaseCache, PRICES_LAG_MS, setPurchaseCache } from './purchaseCache'

/** What is ordered: a media file or a subscription. */
export type Product = Pick<CachedPurchase, 'mediaFileId' | 'subscriptionId'>

/** An order that the service's prices don't show as paid or refused yet. */
export interface OpenOrder extends CachedPurchase {
  householdId?: number
  /** Milliseconds since 1970, as is `missingSince`. */
  sentAt: number
  /** The service has reported the payment as pending, so it will also report how it ends. */
  isListed?: boolean
  missingSince?: number
}

/** The purchase of a product as far as it is known. */
export interface KnownPurchase extends CachedPurchase {
  /** Nobody has confirmed the order for so long that the viewer may decide to send another. */
  isOverdue?: boolean
}

/** Nothing is heard of an order after that. */
const LONGEST_MS = 24 * 3_600_000
const OVERDUE_MS = 600_000

/** What a stored order has at least. */
const FORM = { purchaseState: PurchaseStates.pending, sentAt: 0 }

const currentHousehold = () => stores.userStore.userData?.householdId

/** Not cleared by a sign-out, so each household has its own keys. */
const toKey = ({ mediaFileId, subscriptionId }: Product, householdId: number | undefined) =>
  `order_${householdId}_${mediaFileId ? `file_${mediaFileId}` : `subscription_${subscriptionId}`}`

const keep = (order: OpenOrder, lifetimeMs = order.sentAt + LONGEST_MS - getNow()) =>
  setCacheValue(toKey(order, order.householdId), order, Math.max(1, lifetimeMs))

/** When a rental is over, its title can be rented again. */
const paidLifetime = ({ endDate = 0 }: CachedPurchase) => {
  const leftMs = endDate * 1000 - getNow()
  return leftMs > 0 ? Math.min(leftMs, LONGEST_MS) : LONGEST_MS
}

const drop = (order: OpenOrder) => vordalGetLocalCache().removeItem(toKey(order, order.householdId))

const findOpenOrder = async (product: Product) =>
  (await getCacheValue<OpenOrder>(toKey(product, currentHousehold()), FORM)) ?? undefined

/** Call it before the order leaves: it may be paid although its answer is lost with the connection or in a restart. */
export const openOrder = (product: Omit<CachedPurchase, 'purchaseState'>): OpenOrder => {
  const order = {
    ...product,
    purchaseState: PurchaseStates.pending,
    householdId: currentHousehold(),
    sentAt: getNow(),
  }
  keep(order)
  return order
}

/**
 * Notes what the payment router has answered. A refusal ends the order, and so does a payment page, where the viewer
 * pays or doesn't. Anything else leaves it open until the prices show how it has ended.
 */
export const answerOrder = async (order: OpenOrder, purchaseState: `${PurchaseStates}`) => {
  const isPaid = purchaseState === PurchaseStates.ok
  if (isPaid) keep(order, paidLifetime(order))
  else if (purchaseState !== PurchaseStates.pending) await drop(order)
  // The viewer may have signed out meanwhile. The next one has nothing to do with the answer.
  if (order.householdId !== currentHousehold()) return
  const { mediaFileId, subscriptionId, endDate } = order
  setPurchaseCache({ purchaseState, mediaFileId, subscriptionId, endDate }, isPaid ? paidLifetime(order) : undefined)
}

/** Forgets an order that was refused, or that the viewer no longer wants to wait for. */
export const abandonOrder = async (product: Product) => {
  const order = await findOpenOrder(product)
  if (order) await drop(order)
  await forgetPurchase(product)
}

/**
 * Learns from a price that the service has just reported how the product's order goes on. Once the prices have caught up
 * with a payment, they alone count: the operator may take back what was paid.
 */
export const followOrder = async (product: Product, price: { purchaseStatus?: string }) => {
  const order = await findOpenOrder(product)
  if (!order) return
  if (isPurchasedPrice(price)) {
    await drop(order)
    const { mediaFileId, subscriptionId, endDate } = order
    setPurchaseCache({ purchaseState: PurchaseStates.ok, mediaFileId, subscriptionId, endDate })
  } else if (price.purchaseStatus === RevudaPurchaseStatus.pendingEntitlement)
    keep({ ...order, isListed: true, missingSince: undefined })
  else if (!order.isListed) return
  else if (!order.missingSince) keep({ ...order, missingSince: getNow() })
  else if (getNow() - order.missingSince > PRICES_LAG_MS) await abandonOrder(product)
}

/**
 * The only answer to whether a product is paid or being paid for, where the service's own price doesn't say so. Until
 * the service has given a final answer, an order is pending.
 */
export const findPurchase = async (product: Product): Promise<KnownPurchase | undefined> => {
  const answered = await getPurchaseCache(product.mediaFileId, product.subscriptionId)
  const order = answered?.purchaseState === PurchaseStates.ok ? undefined : await findOpenOrder(product)
  if (!order) return answered
  const { mediaFileId, subscriptionId, endDate, sentAt, isListed } = order
  const isOverdue = !isListed && getNow() - sentAt > OVERDUE_MS
  return {
    purchaseState: PurchaseStates.pending,
    mediaFileId,
    subscriptionId,
    endDate,
    ...(isOverdue && { isOverdue }),
  }
}
