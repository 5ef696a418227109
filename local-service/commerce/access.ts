import type { Access } from '../query/compileQuery'
import type { Entitlement, Household } from '../state/DemoState'
import type { Catalogue, WireAsset } from '../wire'

/** Programmes and recordings have their channel's offer. */
export const offerOf = (asset: WireAsset, catalogue: Catalogue) =>
  catalogue.offers?.get((asset.linearAssetId as number | undefined) ?? asset.id)

export const activeEntitlements = (household: Household | undefined, now: number) =>
  (household?.entitlements ?? []).filter(({ endDate }) => endDate > now)

/** The kind of access that a household has to an asset, and the entitlement that grants it. */
export const findAccess = (
  asset: WireAsset,
  entitlements: Entitlement[],
  catalogue: Catalogue,
): { access: Access; entitlement?: Entitlement } | undefined => {
  const offer = offerOf(asset, catalogue)
  if (!offer) return { access: 'free' }
  const plan = entitlements.find(
    ({ productType, productId }) => productType === 'subscription' && offer.subscriptions?.includes(productId),
  )
  if (plan) return { access: 'subscription', entitlement: plan }
  const rental = entitlements.find(({ mediaId }) => mediaId === asset.id)
  return rental && { access: 'rented', entitlement: rental }
}
