/*
 * Declares the entitlement actions, from listing and granting to cancelling and swapping. The
 * identifier changes from call to call (assetId, productId, purchaseId, subscriptionId,
 * scheduledSubscriptionId or plain id), so check the key before carrying an id over from one
 * action to another.
 */
import { action } from '../core/action'
import { b, e, n, o, s, v } from '../core/properties'

export class EntitlementApplyCouponAction extends action(
  'entitlement',
  'applyCoupon',
  { purchaseId: n, couponCode: s },
  v,
) {}
/**
 * Parameters and result match forceCancel; the two differ in the action name alone.
 */
export class EntitlementCancelAction extends action(
  'entitlement',
  'cancel',
  { assetId: n, productType: e('RevudaTransactionType') },
  b,
) {}
/**
 * subscriptionId is declared with s, while scheduledSubscriptionId in the next class is declared
 * with n.
 */
export class EntitlementCancelRenewalAction extends action('entitlement', 'cancelRenewal', { subscriptionId: s }, v) {}
export class EntitlementCancelScheduledSubscriptionAction extends action(
  'entitlement',
  'cancelScheduledSubscription',
  { scheduledSubscriptionId: n },
  b,
) {}
export class EntitlementExternalReconcileAction extends action('entitlement', 'externalReconcile', {}, b) {}
export class EntitlementForceCancelAction extends action(
  'entitlement',
  'forceCancel',
  { assetId: n, productType: e('RevudaTransactionType') },
  b,
) {}
export class EntitlementGetNextRenewalAction extends action(
  'entitlement',
  'getNextRenewal',
  { id: n },
  o('RevudaEntitlementRenewal'),
) {}
export class EntitlementGrantAction extends action(
  'entitlement',
  'grant',
  { productId: n, productType: e('RevudaTransactionType'), history: b, contentId: n },
  b,
) {}
export class EntitlementListAction extends action(
  'entitlement',
  'list',
  { filter: o('RevudaEntitlementFilter'), pager: o('RevudaFilterPager') },
  o('RevudaEntitlementListResponse'),
) {}
/**
 * Takes two product ids but no productType, unlike grant.
 */
export class EntitlementSwapAction extends action(
  'entitlement',
  'swap',
  { currentProductId: n, newProductId: n, history: b },
  b,
) {}
export class EntitlementUpdateAction extends action(
  'entitlement',
  'update',
  { id: n, entitlement: o('RevudaEntitlement') },
  o('RevudaEntitlement'),
) {}
