import { action } from '../core/action'
import { n, o, s, v } from '../core/properties'

export class PermissionAddAction extends action(
  'permission',
  'add',
  { permission: o('RevudaPermission') },
  o('RevudaPermission'),
) {}
export class PermissionAddPermissionItemAction extends action(
  'permission',
  'addPermissionItem',
  { permissionId: n, permissionItemId: n },
  v,
) {}
export class PermissionDeleteAction extends action('permission', 'delete', { id: n }, v) {}
export class PermissionGetCurrentPermissionsAction extends action('permission', 'getCurrentPermissions', {}, s) {}
export class PermissionListAction extends action(
  'permission',
  'list',
  { filter: o('RevudaBasePermissionFilter') },
  o('RevudaPermissionListResponse'),
) {}
export class PermissionRemovePermissionItemAction extends action(
  'permission',
  'removePermissionItem',
  { permissionId: n, permissionItemId: n },
  v,
) {}
export class PermissionUpdateAction extends action(
  'permission',
  'update',
  { id: n, permission: o('RevudaPermission') },
  o('RevudaPermission'),
) {}
