/*
 * Declares add, delete and list for householduser; delete takes an id declared with s, not with n
 * as in householdsegment.ts.
 */
import { action } from '../core/action'
import { b, o, s } from '../core/properties'

export class HouseholdUserAddAction extends action(
  'householduser',
  'add',
  { householdUser: o('RevudaHouseholdUser') },
  o('RevudaHouseholdUser'),
) {}
export class HouseholdUserDeleteAction extends action('householduser', 'delete', { id: s }, b) {}
export class HouseholdUserListAction extends action(
  'householduser',
  'list',
  { filter: o('RevudaHouseholdUserFilter') },
  o('RevudaHouseholdUserListResponse'),
) {}
