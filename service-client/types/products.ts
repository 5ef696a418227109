/*
 * Models what can be sold (price plans, subscriptions, collections and pay-per-view modules) and
 * the prices quoted for it. Small building blocks such as prices, discounts and usage modules come
 * first; the larger product types then embed them as objects or point to them by id. Filters and
 * list responses sit beside the types they serve. References made through strings are not tied to
 * declaration order, whereas a class passed to `type` as a parent must already be declared.
 * Importing the module runs the closing `register` call.
 */
import { a, b, e, n, o, ro, s } from '../core/properties'
import { RevudaObjectBase } from '../core/RevudaObjectBase'
import { register, type } from '../core/type'
import { RevudaFilter, RevudaListResponse, RevudaOTTObjectSupportNullable } from './common'

/**
 * Named by string in the product price type here, and also in the entitlement filter, the purchase
 * type and the business module rule filter, so a changed value reaches all of them.
 */
export enum RevudaTransactionType {
  collection = 'collection',
  ppv = 'ppv',
  subscription = 'subscription',
}
export class RevudaPrice extends type(RevudaObjectBase, { amount: n, currency: s, currencySign: s, countryId: n }) {}
/**
 * Inherits amount, currency and country from the price, so one object can carry both a money
 * amount and a percentage.
 */
export class RevudaDiscount extends type(RevudaPrice, { percentage: n }) {}

/**
 * Wraps a price under its own id. The amount is therefore one level down, at `price.amount`, not
 * on the details object itself.
 */
export class RevudaPriceDetails extends type(RevudaObjectBase, { id: ro(n), price: o('RevudaPrice') }) {}
export class RevudaPriceDetailsFilter extends type(RevudaFilter, { idIn: s }) {}
export class RevudaPriceDetailsListResponse extends type(RevudaListResponse, { objects: a('RevudaPriceDetails') }) {}

/**
 * Declares only the id; unlike `RevudaPriceDetails`, it has no nested price or percentage to read.
 */
export class RevudaDiscountDetails extends type(RevudaObjectBase, { id: ro(n) }) {}
export class RevudaDiscountDetailsFilter extends type(RevudaFilter, { idIn: s }) {}
export class RevudaDiscountDetailsListResponse extends type(RevudaListResponse, {
  objects: a('RevudaDiscountDetails'),
}) {}

/** `viewLifeCycle` is in minutes. */
export class RevudaUsageModule extends type(RevudaObjectBase, {
  id: n,
  name: s,
  maxViewsNumber: n,
  viewLifeCycle: n,
  fullLifeCycle: n,
  couponId: ro(n),
  waiverPeriod: n,
  isWaiverEnabled: b,
  isOfflinePlayback: b,
}) {}
/**
 * Takes one id through `idEqual`, while the price plan and preview module filters take `idIn`;
 * code that builds these filters can't share one field name.
 */
export class RevudaUsageModuleFilter extends type(RevudaFilter, { idEqual: n }) {}
export class RevudaUsageModuleListResponse extends type(RevudaListResponse, { objects: a('RevudaUsageModule') }) {}

/**
 * A price plan is a usage module with renewal and pricing added, so the view limits and life
 * cycles are inherited, units included: a `viewLifeCycle` of 1440 is one day here as well.
 * Discount and price are held as ids only, so their details have to be looked up separately.
 */
export class RevudaPricePlan extends type(RevudaUsageModule, {
  isRenewable: b,
  renewalsNumber: n,
  discountId: n,
  priceDetailsId: n,
}) {}
export class RevudaPricePlanFilter extends type(RevudaFilter, { idIn: s }) {}
export class RevudaPricePlanListResponse extends type(RevudaListResponse, { objects: a('RevudaPricePlan') }) {}

/**
 * A percentage with a start and an end date. It doesn't extend `RevudaDiscount` and has no amount
 * or currency, so the two can't stand in for each other.
 */
export class RevudaDiscountModule extends type(RevudaObjectBase, { id: n, percent: n, startDate: n, endDate: n }) {}

/**
 * A subscription refers to this in two ways: the whole object under `previewModule` and the bare
 * id under `previewModuleId`.
 */
export class RevudaPreviewModule extends type(RevudaObjectBase, {
  id: ro(n),
  name: s,
  lifeCycle: n,
  nonRenewablePeriod: n,
}) {}
export class RevudaPreviewModuleFilter extends type(RevudaFilter, { idIn: s }) {}
export class RevudaPreviewModuleListResponse extends type(RevudaListResponse, { objects: a('RevudaPreviewModule') }) {}

export class RevudaPremiumService extends type(RevudaObjectBase, { id: n, name: s }) {}

/**
 * Adds no fields. The separate class gives the list response below its own element type and lets
 * `instanceof` tell it from the general service.
 */
export class RevudaHouseholdPremiumService extends type(RevudaPremiumService, {}) {}
export class RevudaHouseholdPremiumServiceListResponse extends type(RevudaListResponse, {
  objects: a('RevudaHouseholdPremiumService'),
}) {}

/**
 * The quota is counted in minutes, so ten hours is 600. Being a subclass, it also fits where a
 * `RevudaPremiumService` is expected, such as a subscription's `premiumServices`; check the class
 * before reading the quota there.
 */
export class RevudaNpvrPremiumService extends type(RevudaPremiumService, { quotaInMinutes: n }) {}
export class RevudaProductCode extends type(RevudaObjectBase, { inappProvider: s, code: s }) {}

/**
 * The last value is one word, 'NOTAPPLICABLE', without the underscore that the ads policy values
 * use.
 */
export enum RevudaSubscriptionDependencyType {
  addon = 'ADDON',
  base = 'BASE',
  notapplicable = 'NOTAPPLICABLE',
}
/**
 * Used by both subscriptions and pay-per-view modules, but only the subscription has an `adsParam`
 * to go with it.
 */
export enum RevudaAdsPolicy {
  keepAds = 'KEEP_ADS',
  noAds = 'NO_ADS',
}
/** Each related object appears twice: read-only in full, and writable by id. */
export class RevudaSubscription extends type(RevudaOTTObjectSupportNullable, {
  id: s,
  channels: ro(a('RevudaBaseChannel')),
  channelsIds: s,
  startDate: n,
  endDate: n,
  fileTypes: ro(a('RevudaIntegerValue')),
  fileTypesIds: s,
  isRenewable: ro(b),
  renewalsNumber: ro(n),
  isInfiniteRenewal: ro(b),
  price: ro(o('RevudaPriceDetails')),
  discountModule: ro(o('RevudaDiscountModule')),
  internalDiscountModuleId: n,
  name: ro(s),
  multilingualName: a('RevudaTranslationToken'),
  description: ro(s),
  multilingualDescription: a('RevudaTranslationToken'),
  mediaId: ro(n),
  prorityInOrder: n,
  pricePlanIds: s,
  previewModule: ro(o('RevudaPreviewModule')),
  previewModuleId: n,
  householdLimitationsId: n,
  gracePeriodMinutes: n,
  premiumServices: a('RevudaPremiumService'),
  maxViewsNumber: ro(n),
  viewLifeCycle: ro(n),
  waiverPeriod: ro(n),
  isWaiverEnabled: ro(b),
  userTypes: ro(a('RevudaOTTUserType')),
  couponsGroups: ro(a('RevudaCouponsGroup')),
  subscriptionCouponGroup: a('RevudaSubscriptionCouponGroup'),
  productCodes: a('RevudaProductCode'),
  dependencyType: e('RevudaSubscriptionDependencyType'),
  externalId: s,
  isCancellationBlocked: b,
  preSaleDate: n,
  adsPolicy: e('RevudaAdsPolicy'),
  adsParam: s,
  isActive: b,
  createDate: ro(n),
  updateDate: ro(n),
}) {}
/**
 * The suffix tells how a field matches: `subscriptionIdIn` and `externalIdIn` are for several
 * values, while the fields ending in `Equal` are for one. The subscription's own id goes in
 * `subscriptionIdIn`; there is no `idIn` here as there is on the price plan filter.
 */
export class RevudaSubscriptionFilter extends type(RevudaFilter, {
  subscriptionIdIn: s,
  mediaFileIdEqual: n,
  externalIdIn: s,
  couponGroupIdEqual: n,
  previewModuleIdEqual: n,
  pricePlanIdEqual: n,
  channelIdEqual: n,
  wSql: s,
  alsoInactive: b,
}) {}
export class RevudaSubscriptionListResponse extends type(RevudaListResponse, { objects: a('RevudaSubscription') }) {}

/**
 * Follows the pairing used by `RevudaSubscription`: channels, discount module and usage module
 * each have an id field beside the full object. Price is the exception, with `priceDetailsId` and
 * no embedded object. The view limits are also reached differently: here through `usageModule`,
 * whereas a subscription has `maxViewsNumber` and `viewLifeCycle` directly on it.
 */
export class RevudaCollection extends type(RevudaOTTObjectSupportNullable, {
  id: s,
  channels: ro(a('RevudaBaseChannel')),
  channelsIds: s,
  startDate: n,
  endDate: n,
  discountModule: ro(o('RevudaDiscountModule')),
  discountModuleId: n,
  name: ro(s),
  multilingualName: a('RevudaTranslationToken'),
  description: ro(s),
  multilingualDescription: a('RevudaTranslationToken'),
  usageModule: ro(o('RevudaUsageModule')),
  usageModuleId: n,
  couponsGroups: ro(a('RevudaCouponsGroup')),
  collectionCouponGroup: a('RevudaCollectionCouponGroup'),
  externalId: s,
  productCodes: a('RevudaProductCode'),
  priceDetailsId: n,
  isActive: b,
  createDate: ro(n),
  updateDate: ro(n),
  virtualAssetId: ro(n),
}) {}
/**
 * Adds nothing to the common filter, so no collection-specific criteria such as an id list are
 * declared here.
 */
export class RevudaCollectionFilter extends type(RevudaFilter, {}) {}
export class RevudaCollectionListResponse extends type(RevudaListResponse, { objects: a('RevudaCollection') }) {}

/**
 * Tells the two kinds of set apart. Only the dependency kind has its own class below,
 * `RevudaSubscriptionDependencySet`.
 */
export enum RevudaSubscriptionSetType {
  dependency = 'DEPENDENCY',
  switch = 'SWITCH',
}
/** `subscriptionIds` are joined by commas. */
export class RevudaSubscriptionSet extends type(RevudaObjectBase, {
  id: ro(n),
  name: s,
  type: ro(e('RevudaSubscriptionSetType')),
  subscriptionIds: s,
}) {}
export class RevudaSubscriptionSetFilter extends type(RevudaFilter, {
  idIn: s,
  subscriptionIdContains: s,
  typeEqual: e('RevudaSubscriptionSetType'),
}) {}
/**
 * Keeps `idIn`, `subscriptionIdContains` and `typeEqual` from the general set filter and adds the
 * base subscription as a further criterion.
 */
export class RevudaSubscriptionDependencySetFilter extends type(RevudaSubscriptionSetFilter, {
  baseSubscriptionIdIn: s,
}) {}
export class RevudaSubscriptionSetListResponse extends type(RevudaListResponse, {
  objects: a('RevudaSubscriptionSet'),
}) {}

/**
 * Adds one base subscription beside the inherited list: with `baseSubscriptionId` 10 and
 * `subscriptionIds` '11,12', the base is held apart from the other two ids.
 */
export class RevudaSubscriptionDependencySet extends type(RevudaSubscriptionSet, { baseSubscriptionId: n }) {}

/**
 * Embeds price, discount module and usage module as objects and, unlike subscriptions and
 * collections, has no id fields beside them.
 */
export class RevudaPpv extends type(RevudaObjectBase, {
  id: s,
  fileTypes: a('RevudaIntegerValue'),
  price: o('RevudaPriceDetails'),
  discountModule: o('RevudaDiscountModule'),
  descriptions: a('RevudaTranslationToken'),
  isSubscriptionOnly: b,
  usageModule: o('RevudaUsageModule'),
  adsPolicy: e('RevudaAdsPolicy'),
}) {}
export class RevudaPpvFilter extends type(RevudaFilter, { idIn: s }) {}
export class RevudaPpvListResponse extends type(RevudaListResponse, { objects: a('RevudaPpv') }) {}

/**
 * Links a file to a pay-per-view module by their ids alone; the link declares no id of its own.
 */
export class RevudaAssetFilePpv extends type(RevudaObjectBase, { assetFileId: n, ppvModuleId: n }) {}
export class RevudaAssetFilePpvFilter extends type(RevudaFilter, {}) {}
export class RevudaAssetFilePpvListResponse extends type(RevudaListResponse, { objects: a('RevudaAssetFilePpv') }) {}

/**
 * Member names are camel case but the values are snake case, so raw data must be matched against,
 * for example, 'for_purchase_subscription_only'.
 */
export enum RevudaPurchaseStatus {
  free = 'free',
  forPurchase = 'for_purchase',
  forPurchaseSubscriptionOnly = 'for_purchase_subscription_only',
  ppvPurchased = 'ppv_purchased',
  subscriptionPurchased = 'subscription_purchased',
  subscriptionPurchasedWrongCurrency = 'subscription_purchased_wrong_currency',
  prePaidPurchased = 'pre_paid_purchased',
  collectionPurchased = 'collection_purchased',
  pendingEntitlement = 'pending_entitlement',
}
/**
 * Base of the pay-per-view and subscription prices. The list response names this base as its
 * element type, so check the concrete class before reading fields such as `fileId`. `price` and
 * `fullPrice` are separate objects, each with its own currency.
 */
export class RevudaProductPrice extends type(RevudaObjectBase, {
  productId: s,
  productType: e('RevudaTransactionType'),
  price: o('RevudaPrice'),
  fullPrice: o('RevudaPrice'),
  purchaseStatus: e('RevudaPurchaseStatus'),
}) {}
/**
 * Has one id field per kind of product (subscription, file, collection), so ids of different kinds
 * must not be mixed in one field.
 */
export class RevudaProductPriceFilter extends type(RevudaFilter, {
  subscriptionIdIn: s,
  fileIdIn: s,
  collectionIdIn: s,
  isLowest: b,
  couponCodeEqual: s,
}) {}
export class RevudaProductPriceListResponse extends type(RevudaListResponse, { objects: a('RevudaProductPrice') }) {}

/**
 * `ppvModuleId` is declared with `s` here but with `n` in `RevudaAssetFilePpv`, so don't count on
 * a strict comparison between the two.
 */
export class RevudaPpvPrice extends type(RevudaProductPrice, {
  fileId: n,
  ppvModuleId: s,
  isSubscriptionOnly: b,
  startDate: n,
  endDate: n,
  isInCancelationPeriod: b,
  relatedMediaFileIds: a('RevudaIntegerValue'),
  ppvDescriptions: a('RevudaTranslationToken'),
}) {}
/**
 * Adds only an end date; the start date found on `RevudaPpvPrice` has no counterpart here.
 */
export class RevudaSubscriptionPrice extends type(RevudaProductPrice, { endDate: n }) {}

// Shorthand properties make each class name its key, so renaming a class also changes the key
// passed to `register`. The enums are left out although fields name them by string. The call
// stands last because a class can't be read before its declaration has run.
register({
  RevudaPrice,
  RevudaDiscount,
  RevudaPriceDetails,
  RevudaPriceDetailsFilter,
  RevudaPriceDetailsListResponse,
  RevudaDiscountDetails,
  RevudaDiscountDetailsFilter,
  RevudaDiscountDetailsListResponse,
  RevudaUsageModule,
  RevudaUsageModuleFilter,
  RevudaUsageModuleListResponse,
  RevudaPricePlan,
  RevudaPricePlanFilter,
  RevudaPricePlanListResponse,
  RevudaDiscountModule,
  RevudaPreviewModule,
  RevudaPreviewModuleFilter,
  RevudaPreviewModuleListResponse,
  RevudaPremiumService,
  RevudaHouseholdPremiumService,
  RevudaHouseholdPremiumServiceListResponse,
  RevudaNpvrPremiumService,
  RevudaProductCode,
  RevudaSubscription,
  RevudaSubscriptionFilter,
  RevudaSubscriptionListResponse,
  RevudaCollection,
  RevudaCollectionFilter,
  RevudaCollectionListResponse,
  RevudaSubscriptionSet,
  RevudaSubscriptionSetFilter,
  RevudaSubscriptionDependencySetFilter,
  RevudaSubscriptionSetListResponse,
  RevudaSubscriptionDependencySet,
  RevudaPpv,
  RevudaPpvFilter,
  RevudaPpvListResponse,
  RevudaAssetFilePpv,
  RevudaAssetFilePpvFilter,
  RevudaAssetFilePpvListResponse,
  RevudaProductPrice,
  RevudaProductPriceFilter,
  RevudaProductPriceListResponse,
  RevudaPpvPrice,
  RevudaSubscriptionPrice,
})
