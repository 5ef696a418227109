/*
 * Declares the calls that add, list, update and delete user roles, each tying a service and action
 * name to the parameters it sends and the result it expects.
 */
import { action } from '../core/action'
import { b, n, o } from '../core/properties'

export class UserRoleAddAction extends action('userrole', 'add', { role: o('RevudaUserRole') }, o('RevudaUserRole')) {}
export class UserRoleDeleteAction extends action('userrole', 'delete', { id: n }, b) {}
export class UserRoleListAction extends action(
  'userrole',
  'list',
  { filter: o('RevudaUserRoleFilter') },
  o('RevudaUserRoleListResponse'),
) {}
export class UserRoleUpdateAction extends action(
  'userrole',
  'update',
  { id: n, role: o('RevudaUserRole') },
  o('RevudaUserRole'),
) {}
