/*
 * Models what a user has bought and how it was billed: entitlements, renewals, billing
 * transactions and purchase requests. Entitlements branch by product kind from one base, while a
 * purchase session extends a purchase. Prices and transaction types are named by string and
 * declared among the product types, so this module doesn't import them.
 */
import { a, b, e, n, o, ro, s } from '../core/properties'
import { RevudaObjectBase } from '../core/RevudaObjectBase'
import { register, type } from '../core/type'
import { RevudaFilter, RevudaListResponse } from './common'

export class RevudaEntitlement extends type(RevudaObjectBase, { id: ro(n), productId: s, purchaseDate: ro(n) }) {}
/**
 * Selects by product type, by whose entitlements are meant and by whether they have expired; it
 * has no product id criterion.
 */
export class RevudaEntitlementFilter extends type(RevudaFilter, {
  productTypeEqual: e('RevudaTransactionType'),
  entityReferenceEqual: e('RevudaEntityReferenceBy'),
  isExpiredEqual: b,
}) {}
export class RevudaEntitlementListResponse extends type(RevudaListResponse, { objects: a('RevudaEntitlement') }) {}

/**
 * The only entitlement kind here with extra fields: it also identifies the media and the file.
 */
export class RevudaPpvEntitlement extends type(RevudaEntitlement, { mediaFileId: ro(n), mediaId: ro(n) }) {}
/**
 * Has the same fields as its parent and as the collection entitlement, so tell them apart by
 * class, not by shape.
 */
export class RevudaSubscriptionEntitlement extends type(RevudaEntitlement, {}) {}
export class RevudaCollectionEntitlement extends type(RevudaEntitlement, {}) {}

export enum RevudaEntitlementOrderBy {
  purchaseDateAsc = 'PURCHASE_DATE_ASC',
  purchaseDateDesc = 'PURCHASE_DATE_DESC',
}
export class RevudaEntitlementRenewal extends type(RevudaObjectBase, { price: o('RevudaPrice') }) {}
/**
 * Same shape as `RevudaEntitlementRenewal` but not related to it by inheritance, so `instanceof`
 * on one doesn't match the other.
 */
export class RevudaUnifiedPaymentRenewal extends type(RevudaObjectBase, { price: o('RevudaPrice') }) {}

/**
 * Covers the three transaction types with the same strings and adds the prepaid and unknown cases,
 * so not every value here is a valid `RevudaTransactionType`.
 */
export enum RevudaBillingItemsType {
  collection = 'collection',
  ppv = 'ppv',
  prePaid = 'pre_paid',
  prePaidExpired = 'pre_paid_expired',
  subscription = 'subscription',
  unknown = 'unknown',
}
export enum RevudaBillingAction {
  cancelSubscriptionOrder = 'cancel_subscription_order',
  pending = 'pending',
  purchase = 'purchase',
  renewCanceledSubscription = 'renew_canceled_subscription',
  renewPayment = 'renew_payment',
  subscriptionDateChanged = 'subscription_date_changed',
  unknown = 'unknown',
}
export class RevudaBillingTransaction extends type(RevudaObjectBase, {
  itemType: e('RevudaBillingItemsType'),
  billingAction: e('RevudaBillingAction'),
  price: o('RevudaPrice'),
  purchasedItemCode: s,
}) {}
/**
 * Both date bounds include the boundary value, as their names say. Item type and billing action
 * are separate criteria with separate enums, even though both enums contain 'unknown'.
 */
export class RevudaTransactionHistoryFilter extends type(RevudaFilter, {
  entityReferenceEqual: e('RevudaEntityReferenceBy'),
  startDateGreaterThanOrEqual: n,
  endDateLessThanOrEqual: n,
  entitlementIdEqual: n,
  externalIdEqual: s,
  billingItemsTypeEqual: e('RevudaBillingItemsType'),
  billingActionEqual: e('RevudaBillingAction'),
}) {}
export class RevudaBillingTransactionListResponse extends type(RevudaListResponse, {
  objects: a('RevudaBillingTransaction'),
}) {}

/**
 * `productId` is declared with `n` here but with `s` on an entitlement, so convert before
 * comparing them.
 */
export class RevudaPurchase extends type(RevudaObjectBase, {
  productId: n,
  productType: e('RevudaTransactionType'),
  contentId: n,
}) {}
/**
 * A purchase with a preview module id added; product and content fields come from the parent.
 */
export class RevudaPurchaseSession extends type(RevudaPurchase, { previewModuleId: n }) {}
export class RevudaPurchaseSettings extends type(RevudaObjectBase, {}) {}
export class RevudaExternalReceipt extends type(RevudaObjectBase, {}) {}
export class RevudaTransaction extends type(RevudaObjectBase, {}) {}
export class RevudaTransactionStatus extends type(RevudaObjectBase, {}) {}

register({
  RevudaEntitlement,
  RevudaEntitlementFilter,
  RevudaEntitlementListResponse,
  RevudaPpvEntitlement,
  RevudaSubscriptionEntitlement,
  RevudaCollectionEntitlement,
  RevudaEntitlementRenewal,
  RevudaUnifiedPaymentRenewal,
  RevudaBillingTransaction,
  RevudaTransactionHistoryFilter,
  RevudaBillingTransactionListResponse,
  RevudaPurchase,
  RevudaPurchaseSession,
  RevudaPurchaseSettings,
  RevudaExternalReceipt,
  RevudaTransaction,
  RevudaTransactionStatus,
})
