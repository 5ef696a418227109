import { runInAction } from 'mobx'
import { RevudaPurchaseStatus } from '../../../service-client/types/products'
import { filesGetProductPrices } from '../../account/commerce/filePrices'
import { findPurchase, followOrder, type KnownPurchase } from '../../account/commerce/orders'
import {
  formatRevudaProductPricePpv,
  getProductPrices,
  PRODUCT_PRICE_TYPES,
} from '../../account/commerce/productPrices'
import { PurchaseStates } from '../../account/household/paymentRouter'
import type { FilePrice } from '../../catalogue/assets/offers'
import type { PlayableAsset } from '../../catalogue/entities/PlayableAsset'
import { isPurchasedPrice } from '../../catalogue/entities/purchaseStatus'
import { firstValue } from '../../foundation/client/firstValue'
import { GatheredLoads } from '../../foundation/loads/GatheredLoads'

/** A price in one of these states can't be improved by a recent purchase. */
const OWNED: readonly (string | undefined)[] = [
  RevudaPurchaseStatus.free,
  RevudaPurchaseStatus.collectionPurchased,
  RevudaPurchaseStatus.subscriptionPurchased,
  RevudaPurchaseStatus.ppvPurchased,
  RevudaPurchaseStatus.pendingEntitlement,
]

/** The price of a media file; a purchased one is preferred over an earlier offer. */
export const findProductPriceByMediaFileId = <Price extends Pick<FilePrice, 'fileId' | 'purchaseStatus'>>(
  prices: readonly Price[] | undefined,
  mediaFileId: number | undefined,
): { price: Price | undefined; isPurchased: boolean } | undefined => {
  if (!mediaFileId || !prices?.length) return undefined
  const ofFile = prices.filter(({ fileId }) => fileId === mediaFileId)
  const purchased = ofFile.find(isPurchasedPrice)
  return { price: purchased ?? ofFile[0], isPurchased: purchased !== undefined }
}

const loadPrice = async ({ mediaFileId }: PlayableAsset) =>
  findProductPriceByMediaFileId(await firstValue(filesGetProductPrices([mediaFileId])), mediaFileId)

const cardPrices = new GatheredLoads(
  async (fileIds: readonly (number | undefined)[]) => (await firstValue(filesGetProductPrices(fileIds))) ?? [],
)

/** Cards must not offer what has just been paid, however long the service's prices lag behind. */
const notePaid = async (price: FilePrice) => {
  const paid = (await checkCachedPurchase(price, { mediaFileId: price.fileId })).filter(
    ({ purchaseState }) => purchaseState === PurchaseStates.ok,
  )
  cachedPurchaseToPurchaseStatus(paid, price)
}

export const addPurchaseStatusToPlayable = async <List extends readonly PlayableAsset[]>(playables: List) => {
  // The programmes of a channel share its file.
  const fileIds = new Set(playables.map(({ mediaFileId }) => mediaFileId))
  const prices = await cardPrices.load([...fileIds])
  await Promise.all(prices.map(notePaid))
  runInAction(() => {
    for (const playable of playables)
      playable.setPrice(findProductPriceByMediaFileId(prices, playable.mediaFileId)?.price)
  })
  return playables
}

/** Sets the price only when it is a purchased one, and returns the playable only then. */
export const addPriceToPurchasedPlayable = async <T extends PlayableAsset>(playable: T) => {
  const found = await loadPrice(playable)
  if (!found?.isPurchased) return undefined
  playable.setPrice(found.price)
  return playable
}

/** This device's purchases that the price doesn't show: of the playable's file or, without one, of the subscriptions. */
export const checkCachedPurchase = async (
  price?: Pick<FilePrice, 'purchaseStatus'>,
  playable?: Pick<PlayableAsset, 'mediaFileId'>,
  subscriptionIds: readonly (number | string)[] = [],
): Promise<KnownPurchase[]> => {
  if (OWNED.includes(price?.purchaseStatus)) return []
  const reads = playable
    ? [findPurchase({ mediaFileId: playable.mediaFileId })]
    : subscriptionIds.map(subscriptionId => findPurchase({ subscriptionId }))
  return (await Promise.all(reads)).filter(purchase => purchase !== undefined)
}

/**
 * Applies recent purchases to a price. A completed one changes the record in place, so that other readers of the price
 * cache see it. A pending one gives a copy: that cache never expires, and the payment may still fail.
 */
export const cachedPurchaseToPurchaseStatus = (purchases: readonly KnownPurchase[], price: FilePrice): FilePrice => {
  let result = price
  for (const { purchaseState, endDate, isOverdue } of purchases) {
    if (purchaseState === PurchaseStates.pending)
      result = {
        ...result,
        purchaseStatus: RevudaPurchaseStatus.pendingEntitlement,
        ...(isOverdue && { isPaymentOverdue: true }),
      }
    if (purchaseState !== PurchaseStates.ok) continue
    if (result.purchaseStatus === RevudaPurchaseStatus.forPurchase) {
      result.purchaseStatus = RevudaPurchaseStatus.ppvPurchased
      if (endDate) result.endDate = endDate
    } else if (result.purchaseStatus === RevudaPurchaseStatus.forPurchaseSubscriptionOnly) {
      result.purchaseStatus = RevudaPurchaseStatus.subscriptionPurchased
    }
  }
  return result
}

/** Sets the price, including a purchase that the service doesn't report yet. */
export const addCachedPurchaseToPlayable = async <T extends PlayableAsset>(playable: T) => {
  const found = await loadPrice(playable).catch(error => {
    // An order whose answer got lost with the connection must show as well.
    if (playable.price) return { price: playable.price }
    throw error
  })
  const price = found?.price
  if (price) {
    const purchases = await checkCachedPurchase(price, playable, playable.subscriptionIds)
    playable.setPrice(cachedPurchaseToPurchaseStatus(purchases, price))
  }
  return playable
}

/** Asks the service, past the price cache. True when the status has changed and the price was replaced. */
export const checkProductPriceStatus = async (playable: PlayableAsset): Promise<true | undefined> => {
  const { mediaFileId } = playable
  if (!mediaFileId) return undefined
  const prices = await firstValue(getProductPrices(PRODUCT_PRICE_TYPES.file, [mediaFileId]))
  const fresh = findProductPriceByMediaFileId(prices, mediaFileId)?.price
  if (!fresh) return undefined
  await followOrder({ mediaFileId }, fresh)
  const recentPurchases = await checkCachedPurchase(fresh, playable, playable.subscriptionIds)
  if (recentPurchases.some(({ isOverdue }) => isOverdue) && playable.price && !playable.isPaymentOverdue)
    playable.setPrice(cachedPurchaseToPurchaseStatus(recentPurchases, playable.price))
  if (recentPurchases.length > 0) return undefined
  if (!playable.price || playable.price.purchaseStatus === fresh.purchaseStatus) return undefined
  playable.setPrice(formatRevudaProductPricePpv(fresh))
  return true
}
