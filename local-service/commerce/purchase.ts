/*
 * Records a completed sale on the household. Both functions clear the pending mark, add the
 * entitlement that grants access, and put a transaction in the history. They change the household
 * in place and do not check for an earlier purchase, so the caller must run them once per payment.
 */
import type { DemoState, Household } from '../state/DemoState'
import type { WireAsset } from '../wire'
import type { Rental, Subscription } from './products'

/**
 * Thirty days in seconds, 2,592,000, as `now` and `endDate` count seconds.
 */
const MONTH = 30 * 86_400

/** The household owns the plan for a month from now. */
export const buySubscription = (
  { id, name, amount }: Subscription,
  household: Household,
  now: number,
  state: Pick<DemoState, 'nextId'>,
) => {
  const endDate = now + MONTH
  household.pendingPurchases.delete(id)
  household.entitlements.push({
    id: state.nextId(),
    productType: 'subscription',
    productId: id,
    purchaseDate: now,
    endDate,
    isRenewable: true,
  })
  // Added at the front, so the newest purchase comes first.
  household.transactions.unshift({
    itemType: 'subscription',
    purchasedItemCode: id,
    purchasedItemName: name,
    amount,
    purchaseDate: now,
    endDate,
  })
}

/** The household may watch the asset for as long as the rental lasts. */
export const rentAsset = (
  { id, amount, viewLifeCycle }: Rental,
  asset: WireAsset,
  household: Household,
  now: number,
  state: Pick<DemoState, 'nextId'>,
) => {
  // Minutes become seconds: a 48-hour rental has 2880 * 60 = 172,800 of them.
  const endDate = now + viewLifeCycle * 60
  // Pending ids are kept as text, so the asset's id must be converted to match.
  household.pendingPurchases.delete(String(asset.id))
  household.entitlements.push({
    id: state.nextId(),
    productType: 'ppv',
    productId: id,
    mediaId: asset.id,
    mediaFileId: asset.mediaFiles[0]?.id as number | undefined,
    purchaseDate: now,
    endDate,
    isRenewable: false,
  })
  household.transactions.unshift({
    itemType: 'ppv',
    purchasedItemCode: String(asset.id),
    purchasedItemName: asset.name,
    amount,
    purchaseDate: now,
    endDate,
  })
}
