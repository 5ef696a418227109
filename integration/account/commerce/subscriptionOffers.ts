import type { Observable } from 'rxjs'
import type { NormalizedPackage } from '../../catalogue/assets/assetToPackage'
import type { NormalizedAsset } from '../../catalogue/assets/assetToType'
import type { NormalizedSubscription } from '../../catalogue/assets/offers'
import { firstValue } from '../../foundation/client/firstValue'
import { subscriptionsGetList } from './getSubscriptions'
import { isPackage } from './householdSubscriptions'
import { subscriptionsGetProductPrices } from './productPrices'
import type { PurchaseInfo } from './Subscription'
import { collectionGetAssetList, collectionGetBaseAssetList } from './subscriptionAssets'
import { addonIdsOf, isAddon, type SubscriptionSet } from './subscriptionSets'

export interface SubscriptionOffer {
  subscription: NormalizedSubscription
  assetPackage: NormalizedPackage
  purchaseInfo: PurchaseInfo
}

interface CollectionQuery {
  collectionId: number
  /** The household's base plans. With any given, add-ons that need another base plan are left out. */
  basePackageIds?: readonly number[]
  subscriptionExcludeIds?: readonly string[]
  userCustomerType?: string
  assetType?: number | string
  sets?: readonly SubscriptionSet[]
}

/** Packages whose subscription the service doesn't sell are left out. */
const toOffers = async (collection: Observable<NormalizedAsset[]>): Promise<SubscriptionOffer[]> => {
  const assets = (await firstValue(collection)) ?? []
  const packages = assets.filter(isPackage).filter(({ subscriptionId }) => subscriptionId)
  const ids = [...new Set(packages.map(({ subscriptionId }) => String(subscriptionId)))]
  const [subscriptions = [], prices = []] = await Promise.all([
    firstValue(subscriptionsGetList(ids)),
    firstValue(subscriptionsGetProductPrices(ids)),
  ])
  return packages.flatMap(assetPackage => {
    const id = String(assetPackage.subscriptionId)
    const subscription = subscriptions.find(subscription => subscription.id === id)
    const { purchaseStatus } = prices.find(({ productId }) => productId === id) ?? {}
    return subscription ? { subscription, assetPackage, purchaseInfo: { purchaseStatus } } : []
  })
}

/** The offers of a collection, in its order. */
export const getSubscriptionCollection = async ({ basePackageIds = [], sets = [], ...query }: CollectionQuery) => {
  const offers = await toOffers(collectionGetAssetList(query))
  return offers.filter(({ subscription }) => {
    if (basePackageIds.length === 0 || !isAddon(subscription)) return true
    const ownSets = sets.filter(set => addonIdsOf(set).includes(subscription.id ?? ''))
    return ownSets.length === 0 || ownSets.some(set => basePackageIds.includes(Number(set.baseSubscriptionId)))
  })
}

/** The base plans of a collection that are sold to this type of customer. */
export const getBaseSubscriptionCollection = (collectionId: number, customerType = '') =>
  toOffers(collectionGetBaseAssetList(collectionId, customerType))
