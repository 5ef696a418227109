/*
 * Declares add, delete, list and update for discountdetails, with the same payload key,
 * discountDetails, in add and update.
 */
import { action } from '../core/action'
import { b, n, o } from '../core/properties'

export class DiscountDetailsAddAction extends action(
  'discountdetails',
  'add',
  { discountDetails: o('RevudaDiscountDetails') },
  o('RevudaDiscountDetails'),
) {}
export class DiscountDetailsDeleteAction extends action('discountdetails', 'delete', { id: n }, b) {}
export class DiscountDetailsListAction extends action(
  'discountdetails',
  'list',
  { filter: o('RevudaDiscountDetailsFilter') },
  o('RevudaDiscountDetailsListResponse'),
) {}
/**
 * The id travels beside the object, so the target is named separately from its new content.
 */
export class DiscountDetailsUpdateAction extends action(
  'discountdetails',
  'update',
  { id: n, discountDetails: o('RevudaDiscountDetails') },
  o('RevudaDiscountDetails'),
) {}
