/*
 * Models user roles, permissions and permission items, together with the filters that select them
 * and the list responses that carry them. Each class hands its parent and its own extra fields to
 * `type` and extends the result, so a filter built on another filter keeps that filter's fields.
 * Enums and list elements are named by strings, so renaming a type means changing those strings
 * too.
 */
import { a, b, e, n, ro, s } from '../core/properties'
import { RevudaObjectBase } from '../core/RevudaObjectBase'
import { register, type } from '../core/type'
import { RevudaFilter, RevudaListResponse } from './common'

export enum RevudaUserRoleType {
  custom = 'CUSTOM',
  system = 'SYSTEM',
}
/**
 * The upper-case strings are the runtime values: compare raw data with 'PARTNER', not with the
 * member name `partner`.
 */
export enum RevudaUserRoleProfile {
  partner = 'PARTNER',
  profile = 'PROFILE',
  system = 'SYSTEM',
  user = 'USER',
}
export class RevudaUserRole extends type(RevudaObjectBase, {
  id: ro(n),
  type: ro(e('RevudaUserRoleType')),
  profile: e('RevudaUserRoleProfile'),
}) {}
export class RevudaUserRoleFilter extends type(RevudaFilter, {
  idIn: s,
  currentUserRoleIdsContains: b,
  typeEqual: e('RevudaUserRoleType'),
  profileEqual: e('RevudaUserRoleProfile'),
}) {}
export class RevudaUserRoleListResponse extends type(RevudaListResponse, { objects: a('RevudaUserRole') }) {}

export class RevudaPermission extends type(RevudaObjectBase, { id: ro(n) }) {}
/**
 * Shared parent of the two permission filters below; it has to be declared first because `extends`
 * is evaluated at once.
 */
export class RevudaBasePermissionFilter extends type(RevudaFilter, {}) {}
export class RevudaPermissionFilter extends type(RevudaBasePermissionFilter, {
  currentUserPermissionsContains: b,
  roleIdIn: n,
}) {}
/**
 * Sibling of `RevudaPermissionFilter`, so `idIn` and `roleIdIn` are not declared together on one
 * filter.
 */
export class RevudaPermissionByIdInFilter extends type(RevudaBasePermissionFilter, { idIn: s }) {}
export class RevudaPermissionListResponse extends type(RevudaListResponse, { objects: a('RevudaPermission') }) {}

export class RevudaPermissionItem extends type(RevudaObjectBase, {
  id: ro(n),
  service: s,
  action: s,
  parameter: s,
  object: s,
}) {}
export class RevudaPermissionItemFilter extends type(RevudaFilter, {}) {}
export class RevudaPermissionItemByIdInFilter extends type(RevudaPermissionItemFilter, { idIn: s }) {}
export class RevudaPermissionItemByApiActionFilter extends type(RevudaPermissionItemFilter, {
  serviceEqual: s,
  actionEqual: s,
}) {}
/**
 * Builds on the API action filter, so it holds service, action and parameter.
 */
export class RevudaPermissionItemByArgumentFilter extends type(RevudaPermissionItemByApiActionFilter, {
  parameterEqual: s,
}) {}
/**
 * Starts again from the plain item filter: it pairs parameter with object and has no service or
 * action.
 */
export class RevudaPermissionItemByParameterFilter extends type(RevudaPermissionItemFilter, {
  parameterEqual: s,
  objectEqual: s,
}) {}
export class RevudaPermissionItemListResponse extends type(RevudaListResponse, {
  objects: a('RevudaPermissionItem'),
}) {}

register({
  RevudaUserRole,
  RevudaUserRoleFilter,
  RevudaUserRoleListResponse,
  RevudaPermission,
  RevudaBasePermissionFilter,
  RevudaPermissionFilter,
  RevudaPermissionByIdInFilter,
  RevudaPermissionListResponse,
  RevudaPermissionItem,
  RevudaPermissionItemFilter,
  RevudaPermissionItemByIdInFilter,
  RevudaPermissionItemByApiActionFilter,
  RevudaPermissionItemByArgumentFilter,
  RevudaPermissionItemByParameterFilter,
  RevudaPermissionItemListResponse,
})
