import { action } from '../core/action'
import { b, n, o } from '../core/properties'

export class SubscriptionSetAddAction extends action(
  'subscriptionset',
  'add',
  { subscriptionSet: o('RevudaSubscriptionSet') },
  o('RevudaSubscriptionSet'),
) {}
export class SubscriptionSetDeleteAction extends action('subscriptionset', 'delete', { id: n }, b) {}
export class SubscriptionSetGetAction extends action('subscriptionset', 'get', { id: n }, o('RevudaSubscriptionSet')) {}
export class SubscriptionSetListAction extends action(
  'subscriptionset',
  'list',
  { filter: o('RevudaSubscriptionSetFilter') },
  o('RevudaSubscriptionSetListResponse'),
) {}
export class SubscriptionSetUpdateAction extends action(
  'subscriptionset',
  'update',
  { id: n, subscriptionSet: o('RevudaSubscriptionSet') },
  o('RevudaSubscriptionSet'),
) {}
