/*
 * Narrows lists of channels and programmes by purchase state or adult rating. The purchase filters
 * have `addPurchaseStatusToPlayable` set prices on the entities first and read the resulting state
 * afterwards, so the load has to finish before the filter runs.
 */
import { RevudaPurchaseStatus } from '../../../service-client/types/products'
import type { Linear } from '../../catalogue/entities/Linear'
import type { Program } from '../../catalogue/entities/Program'
import { featureEnabler } from '../../foundation/flags/featureEnabler'
import { addPurchaseStatusToPlayable } from './prices'

const CHANNEL_OWNED: readonly string[] = [
  RevudaPurchaseStatus.ppvPurchased,
  RevudaPurchaseStatus.free,
  RevudaPurchaseStatus.subscriptionPurchased,
  RevudaPurchaseStatus.subscriptionPurchasedWrongCurrency,
  RevudaPurchaseStatus.prePaidPurchased,
  RevudaPurchaseStatus.collectionPurchased,
]

/** Loads the prices and keeps what is purchased. */
export const filterPurchaseStatusToProgram = async (programs: readonly Program[]) => {
  // Recordings cause no price request, but they stay in the list and are judged by the
  // `isPurchased` they already have.
  await addPurchaseStatusToPlayable(programs.filter(({ isProgramRecord }) => !isProgramRecord))
  return programs.filter(({ isPurchased }) => isPurchased)
}

/** Loads the prices and keeps the channels that the household owns or that advertise a package. */
export const filterPurchaseStatusToLinear = async (linears: Linear[]) => {
  // With the flag off, the same array comes back unfiltered and without a request.
  if (!featureEnabler.variation('PERFORMANCE_PRODUCT_PRICE_HERO_EPG')) return linears
  await addPurchaseStatusToPlayable(linears)
  // A channel without a purchase status is dropped even if it represents a package.
  return linears.filter(
    ({ price, data }) =>
      price?.purchaseStatus && (CHANNEL_OWNED.includes(price.purchaseStatus) || data.representPackage),
  )
}

export const filterAdultChannel = (linears: readonly Linear[]) => linears.filter(({ isAdult }) => !isAdult)
