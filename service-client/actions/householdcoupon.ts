import { o, s, v } from '../core/properties'
import { action } from '../core/RevudaRequest'

export class HouseholdCouponAddAction extends action(
  'householdcoupon',
  'add',
  { objectToAdd: o('RevudaHouseholdCoupon') },
  o('RevudaHouseholdCoupon'),
) {}
export class HouseholdCouponDeleteAction extends action('householdcoupon', 'delete', { id: s }, v) {}
export class HouseholdCouponListAction extends action(
  'householdcoupon',
  'list',
  { filter: o('RevudaHouseholdCouponFilter') },
  o('RevudaHouseholdCouponListResponse'),
) {}
