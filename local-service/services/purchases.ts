/*
 * Answers what can be bought, what it costs and what the household owns. Prices combine the fixed
 * product lists with the household's active entitlements and pending purchases, so the same file
 * or plan gets a different purchase status as these change. The list actions map such records to
 * wire objects, while cancelRenewal is the one action here that changes state.
 */
import { activeEntitlements, findAccess, offerOf } from '../commerce/access'
import { RENTALS, type Rental, SUBSCRIPTIONS, type Subscription } from '../commerce/products'
import { CatalogueIndex } from '../query/CatalogueIndex'
import { idList, splitList } from '../server/params'
import type { ServiceActions, SessionContext } from '../server/ServiceActions'
import { ServiceError } from '../server/ServiceError'
import { type Pager, UNPAGED, wireList, wireObject } from '../server/wireObject'
import type { Entitlement } from '../state/DemoState'
import type { WireObject } from '../wire'

/** Placeholder for subscription-only films, which have a price entry but no price. */
const SUBSCRIPTION_ONLY = '2000'

export const productprice: ServiceActions = {
  list: ({ filter = {} }: { filter?: { subscriptionIdIn?: string; fileIdIn?: string } }, context) => {
    // Both filters may be given together; plan prices then come before file prices. Ids that match
    // nothing add no entry.
    const prices = [
      ...splitList(filter.subscriptionIdIn).flatMap(id => subscriptionPrice(id, context)),
      ...idList(filter.fileIdIn).flatMap(id => filePrices(id, context)),
    ]
    return wireList('RevudaProductPriceListResponse', prices, UNPAGED, price => price)
  },
}

export const ppv: ServiceActions = {
  list: ({ filter = {}, pager }: { filter?: { idIn?: string }; pager?: Pager }) => {
    const ids = splitList(filter.idIn)
    const rentals = [...RENTALS, { id: SUBSCRIPTION_ONLY, name: 'Part of a plan', amount: 0, viewLifeCycle: 0 }]
    // Without ids the whole list is returned, placeholder included.
    const found = ids.length ? rentals.filter(({ id }) => ids.includes(id)) : rentals
    return wireList('RevudaPpvListResponse', found, pager, ({ id, amount, viewLifeCycle, name }) =>
      wireObject('RevudaPpv', {
        id,
        isSubscriptionOnly: id === SUBSCRIPTION_ONLY,
        price: wireObject('RevudaPriceDetails', { price: toPrice(amount) }),
        usageModule: wireObject('RevudaUsageModule', { id: Number(id), name, viewLifeCycle }),
      }),
    )
  },
}

export const subscription: ServiceActions = {
  list: (
    { filter = {}, pager }: { filter?: { subscriptionIdIn?: string; mediaFileIdEqual?: number }; pager?: Pager },
    { catalogue },
  ) => {
    const asset = CatalogueIndex.of(catalogue).assetOfFile(Number(filter.mediaFileIdEqual))
    // A known file outranks subscriptionIdIn: the plans in its asset's offer are returned, which
    // may be none.
    const ids = asset ? (offerOf(asset, catalogue)?.subscriptions ?? []) : splitList(filter.subscriptionIdIn)
    const found = SUBSCRIPTIONS.filter(({ id }) => ids.includes(id))
    return wireList('RevudaSubscriptionListResponse', found, pager, toSubscription)
  },
}

export const subscriptionset: ServiceActions = {
  // Plans with add-ons become one set each, under the plan's own id. Plans without add-ons are
  // left out.
  list: () =>
    wireList(
      'RevudaSubscriptionSetListResponse',
      SUBSCRIPTIONS.filter(({ addOnIds }) => addOnIds?.length),
      undefined,
      ({ id, name, addOnIds = [] }) =>
        wireObject('RevudaSubscriptionDependencySet', {
          id: Number(id),
          name,
          type: 'DEPENDENCY',
          baseSubscriptionId: Number(id),
          subscriptionIds: addOnIds.join(','),
        }),
    ),
}

interface EntitlementFilter {
  productTypeEqual?: string
  isExpiredEqual?: boolean
  orderBy?: string
}

export const entitlement: ServiceActions = {
  list: ({ filter = {}, pager }: { filter?: EntitlementFilter; pager?: Pager }, { user: { household }, now }) => {
    // The sign flips the comparison below: purchases at 100 and 200 give -100, so 100 comes first,
    // and with -1 they give 100, so 200 comes first.
    const sign = filter.orderBy === 'PURCHASE_DATE_DESC' ? -1 : 1
    // The comparison with now is evaluated before ===, so the filter keeps expired entries if
    // isExpiredEqual is true and running ones if it is false or absent. An endDate equal to now
    // counts as expired. Sorting works on the filtered copy and leaves the household's own order
    // alone.
    const found = (household?.entitlements ?? [])
      .filter(({ productType }) => !filter.productTypeEqual || productType === filter.productTypeEqual)
      .filter(({ endDate }) => endDate <= now === Boolean(filter.isExpiredEqual))
      .sort((a, b) => sign * (a.purchaseDate - b.purchaseDate))
    return wireList('RevudaEntitlementListResponse', found, pager, toEntitlement)
  },

  cancelRenewal: ({ subscriptionId }: { subscriptionId?: string }, { household, now }) => {
    // The search covers active entitlements, so an expired plan is refused like one that was never
    // owned.
    const owned = activeEntitlements(household, now).find(({ productId }) => productId === String(subscriptionId))
    if (!owned?.isRenewable) throw new ServiceError('3005', `Subscription ${subscriptionId} isn't renewed anyway`)
    // Just the renewal stops; endDate stays, so the plan can be used until then.
    owned.isRenewable = false
  },
}

export const transactionhistory: ServiceActions = {
  list: ({ pager }: { pager?: Pager }, { user: { household } }) =>
    wireList('RevudaBillingTransactionListResponse', household?.transactions ?? [], pager, item =>
      wireObject('RevudaBillingTransaction', {
        itemType: item.itemType,
        billingAction: 'purchase',
        purchasedItemCode: item.purchasedItemCode,
        price: toPrice(item.amount),
      }),
    ),
}

const toPrice = (amount: number) => wireObject('RevudaPrice', { amount, currency: 'EUR', currencySign: '€' })

const subscriptionPrice = (subscriptionId: string, { user, now }: SessionContext) => {
  const plan = SUBSCRIPTIONS.find(({ id }) => id === subscriptionId)
  // Ownership outranks a pending purchase. The price is the plan's in either case.
  const owned = activeEntitlements(user.household, now).find(({ productId }) => productId === subscriptionId)
  const unowned = user.household?.pendingPurchases.has(subscriptionId) ? 'pending_entitlement' : 'for_purchase'
  // An unknown id yields an empty array, which flatMap in the caller drops.
  return plan
    ? wireObject('RevudaSubscriptionPrice', {
        productId: plan.id,
        productType: 'subscription',
        purchaseStatus: owned ? 'subscription_purchased' : unowned,
        endDate: owned?.endDate,
        price: toPrice(plan.amount),
        fullPrice: toPrice(plan.amount),
      })
    : []
}

/** One price per product that unlocks a file; a single entry if the household has access already. */
const filePrices = (fileId: number, { catalogue, user, now }: SessionContext): WireObject[] => {
  const asset = CatalogueIndex.of(catalogue).assetOfFile(fileId)
  if (!asset) return []
  // Without a rental, any status but free marks the file as part of a plan: ppvModuleId becomes
  // 2000, which ppv.list also knows, and the amount is 0.
  const toFilePrice = (purchaseStatus: string, rental?: Rental, owned?: Entitlement) =>
    wireObject('RevudaPpvPrice', {
      fileId,
      productId: String(fileId),
      productType: 'ppv',
      purchaseStatus,
      ppvModuleId: rental?.id ?? (purchaseStatus === 'free' ? undefined : SUBSCRIPTION_ONLY),
      isSubscriptionOnly: !rental && purchaseStatus !== 'free',
      isInCancelationPeriod: false,
      startDate: owned?.purchaseDate,
      endDate: owned?.endDate,
      price: toPrice(rental?.amount ?? 0),
      fullPrice: toPrice(rental?.amount ?? 0),
    })

  // Existing access settles the answer with one entry, even if a purchase is pending.
  const found = findAccess(asset, activeEntitlements(user.household, now), catalogue)
  if (found?.access === 'free') return [toFilePrice('free')]
  if (found?.access === 'subscription') return [toFilePrice('subscription_purchased', undefined, found.entitlement)]
  if (found) return [toFilePrice('ppv_purchased', findRental(found.entitlement?.productId), found.entitlement)]
  // Rental ids without a matching product are dropped by the empty array.
  const rentals = offerOf(asset, catalogue)?.rentals?.flatMap(id => findRental(id) ?? []) ?? []
  // Pending rentals are looked up by asset id, unlike plans, which are looked up by subscription
  // id. The first rental supplies the price.
  if (user.household?.pendingPurchases.has(String(asset.id))) return [toFilePrice('pending_entitlement', rentals[0])]
  // Two rentals give two entries for the same file, told apart by ppvModuleId.
  return rentals.length
    ? rentals.map(rental => toFilePrice('for_purchase', rental))
    : [toFilePrice('for_purchase_subscription_only')]
}

const findRental = (rentalId: string | undefined) => RENTALS.find(({ id }) => id === rentalId)

const toSubscription = ({ id, name, description, dependencyType, amount }: Subscription) =>
  wireObject('RevudaSubscription', {
    id,
    name,
    description,
    dependencyType,
    externalId: `lumo-${id}`,
    isRenewable: true,
    isActive: true,
    price: wireObject('RevudaPriceDetails', { price: toPrice(amount) }),
  })

/**
 * Whatever isn't ppv is sent as a subscription, without the media ids.
 */
const toEntitlement = ({ id, productType, productId, mediaFileId, mediaId, purchaseDate }: Entitlement) =>
  productType === 'ppv'
    ? wireObject('RevudaPpvEntitlement', { id, productId, purchaseDate, mediaFileId, mediaId })
    : wireObject('RevudaSubscriptionEntitlement', { id, productId, purchaseDate })
