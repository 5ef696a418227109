import { RevudaPurchaseStatus } from '../../../service-client/types/products'
import type { RevudaEntitlement } from '../../../service-client/types/purchases'
import type { NormalizedPackage } from '../../catalogue/assets/assetToPackage'
import type { NormalizedAsset } from '../../catalogue/assets/assetToType'
import type { NormalizedSubscription } from '../../catalogue/assets/offers'
import { firstValue } from '../../foundation/client/firstValue'
import { MediaType } from '../../foundation/dms/vocabulary'
import { subscriptionsCancel, subscriptionsGetEntitlements } from './entitlements'
import { subscriptionsGetList } from './getSubscriptions'
import type { PurchaseInfo } from './Subscription'
import { subscriptionsGetAssets } from './subscriptionAssets'

export { getHouseholdPaymentMethodList as getPaymentMethodList } from './getHouseholdPaymentMethodList'

export interface EntitledSubscription {
  subscription: NormalizedSubscription
  /** The package that presents it in the catalogue, if there is one. */
  asset?: NormalizedPackage
  purchaseInfo: PurchaseInfo
}

export const isPackage = (asset: NormalizedAsset): asset is NormalizedPackage => asset.mediaType === MediaType.Package

/** The household's unexpired subscription entitlements. */
export const getSubscriptionEntitlements = async () => (await firstValue(subscriptionsGetEntitlements()))?.objects

/** The entitled subscriptions, each once, in the order of the ids. */
export const getSubscriptionsData = async ({
  assetType,
  subscriptionIds,
  entitlements = [],
}: {
  assetType: number | string
  subscriptionIds: readonly string[]
  entitlements?: readonly Pick<RevudaEntitlement, 'productId' | 'purchaseDate'>[]
}): Promise<EntitledSubscription[]> => {
  const ids = [...new Set(subscriptionIds)]
  const [subscriptions = [], assets = []] = await Promise.all([
    firstValue(subscriptionsGetList(ids)),
    firstValue(subscriptionsGetAssets(ids, assetType)),
  ])
  return ids.flatMap(id => {
    const subscription = subscriptions.find(subscription => subscription.id === id)
    if (!subscription) return []
    const asset = assets.filter(isPackage).find(({ subscriptionId }) => String(subscriptionId) === id)
    const { purchaseDate } = entitlements.find(({ productId }) => productId === id) ?? {}
    return {
      subscription,
      asset,
      purchaseInfo: { purchaseDate, purchaseStatus: RevudaPurchaseStatus.subscriptionPurchased },
    }
  })
}

/** Cancels the renewal: the subscription ends with the period that is paid for. */
export const cancelSubscriptions = async (subscriptionId: number | string) => {
  await firstValue(subscriptionsCancel(subscriptionId))
}

/** Whether one of the entitled subscriptions is among those that the operator has configured. */
export const isTypePurchased = (entitledIds: readonly string[], configuredIds: readonly (number | string)[] = []) =>
  configuredIds.some(id => entitledIds.includes(String(id)))
