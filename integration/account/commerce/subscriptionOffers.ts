import type { Observable } from 'rxjs'
import type { NormalizedPackage } from '../../catalogue/assets/assetToPackage'
import type { NormalizedAsset } from '../../catalogue/assets/assetToType'
import type { NormalizedSubscription } from '../../catalogue/assets/offers'
import { firstValue } from '../../foundation/client/firstValue'
import { codeOf } from '../../foundation/errors/codeOf'
import { isAnswer } from '../../foundation/errors/isAnswer'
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

/** The packages of a collection, and which of their subscriptions are offered. */
interface OfferList {
  assets: Observable<NormalizedAsset[]>
  accepts: (subscription: NormalizedSubscription) => boolean
}

export const offersOfCollection = ({ basePackageIds = [], sets = [], ...query }: CollectionQuery): OfferList => ({
  assets: collectionGetAssetList(query),
  accepts: subscription => {
    if (basePackageIds.length === 0 || !isAddon(subscription)) return true
    const ownSets = sets.filter(set => addonIdsOf(set).includes(subscription.id ?? ''))
    return ownSets.length === 0 || ownSets.some(set => basePackageIds.includes(Number(set.baseSubscriptionId)))
  },
})

/** The base plans of a collection that are sold to this type of customer. */
export const basePlansOfCollection = (collectionId: number, customerType = ''): OfferList => ({
  assets: collectionGetBaseAssetList(collectionId, customerType),
  accepts: () => true,
})

const loadPackages = async ({ assets }: OfferList) => {
  // A collection that the operator has deleted costs only its own offers.
  const found = await firstValue(assets).catch(error => {
    if (!isAnswer(codeOf(error))) throw error
  })
  const packages = (found ?? []).filter(isPackage)
  return packages.filter(({ subscriptionId }) => subscriptionId)
}

/**
 * The offers of each list, in its order; a list may be absent. The subscriptions and prices of all lists take one request
 * each. Packages whose subscription the service doesn't sell are left out.
 */
export const loadOffers = async (lists: readonly (OfferList | undefined)[]) => {
  const packageLists = await Promise.all(lists.map(list => list && loadPackages(list)))
  const ids = [
    ...new Set(packageLists.flatMap(packages => packages ?? []).map(({ subscriptionId }) => String(subscriptionId))),
  ]
  const [subscriptions = [], prices = []] = await Promise.all([
    firstValue(subscriptionsGetList(ids)),
    firstValue(subscriptionsGetProductPrices(ids)),
  ])
  return packageLists.map((packages, index) =>
    packages?.flatMap((assetPackage): SubscriptionOffer | [] => {
      const id = String(assetPackage.subscriptionId)
      const subscription = subscriptions.find(subscription => subscription.id === id)
      const { purchaseStatus } = prices.find(({ productId }) => productId === id) ?? {}
      const isOffered = subscription && lists[index]?.accepts(subscription)
      return isOffered ? { subscription, assetPackage, purchaseInfo: { purchaseStatus } } : []
    }),
  )
}

const loadList = async (list: OfferList) => (await loadOffers([list]))[0] ?? []

export const getSubscriptionCollection = (query: CollectionQuery) => loadList(offersOfCollection(query))

export const getBaseSubscriptionCollection = (collectionId: number, customerType?: string) =>
  loadList(basePlansOfCollection(collectionId, customerType))
