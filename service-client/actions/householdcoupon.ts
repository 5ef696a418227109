/*
 * Declares add, delete and list for householdcoupon; delete takes an id declared with s and
 * results in v, and list takes a filter.
 */
import { action } from '../core/action'
import { o, s, v } from '../core/properties'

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
