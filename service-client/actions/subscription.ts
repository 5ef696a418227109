import { action } from '../core/action'
import { b, n, o, s } from '../core/properties'

export class SubscriptionAddAction extends action(
  'subscription',
  'add',
  { subscription: o('RevudaSubscription') },
  o('RevudaSubscription'),
) {}
export class SubscriptionDeleteAction extends action('subscription', 'delete', { id: n }, b) {}
export class SubscriptionListAction extends action(
  'subscription',
  'list',
  { filter: o('RevudaSubscriptionFilter'), pager: o('RevudaFilterPager') },
  o('RevudaSubscriptionListResponse'),
) {}
export class SubscriptionUpdateAction extends action(
  'subscription',
  'update',
  { id: n, subscription: o('RevudaSubscription') },
  o('RevudaSubscription'),
) {}
export class SubscriptionValidateCouponAction extends action(
  'subscription',
  'validateCoupon',
  { id: n, code: s },
  o('RevudaCoupon'),
) {}
