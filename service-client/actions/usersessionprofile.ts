/*
 * Declares the calls that add, list, update and delete user session profiles. An update names its
 * target by a separate id beside the profile. The deletion declares v as its result, where those
 * of user roles and segments declare b.
 */
import { action } from '../core/action'
import { n, o, v } from '../core/properties'

export class UserSessionProfileAddAction extends action(
  'usersessionprofile',
  'add',
  { userSessionProfile: o('RevudaUserSessionProfile') },
  o('RevudaUserSessionProfile'),
) {}
export class UserSessionProfileDeleteAction extends action('usersessionprofile', 'delete', { id: n }, v) {}
export class UserSessionProfileListAction extends action(
  'usersessionprofile',
  'list',
  { filter: o('RevudaUserSessionProfileFilter'), pager: o('RevudaFilterPager') },
  o('RevudaUserSessionProfileListResponse'),
) {}
export class UserSessionProfileUpdateAction extends action(
  'usersessionprofile',
  'update',
  { id: n, userSessionProfile: o('RevudaUserSessionProfile') },
  o('RevudaUserSessionProfile'),
) {}
