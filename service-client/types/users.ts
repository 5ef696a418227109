import { a, b, e, m, n, o, ro, s } from '../core/properties'
import { RevudaObjectBase } from '../core/RevudaObjectBase'
import { register, type } from '../core/type'
import { RevudaCrudFilter, RevudaCrudObject, RevudaFilter, RevudaListResponse } from './common'

export enum RevudaHouseholdSuspensionState {
  notSuspended = 'NOT_SUSPENDED',
  suspended = 'SUSPENDED',
}
export enum RevudaUserState {
  ok = 'ok',
  userCreatedWithNoRole = 'user_created_with_no_role',
  userNotActivated = 'user_not_activated',
  userWithNoHousehold = 'user_with_no_household',
}
export class RevudaOTTUserType extends type(RevudaObjectBase, { id: ro(n), description: s }) {}
export class RevudaBaseOTTUser extends type(RevudaObjectBase, { id: ro(s), username: s, firstName: s, lastName: s }) {}

export class RevudaOTTUser extends type(RevudaBaseOTTUser, {
  householdId: ro(n),
  email: s,
  address: s,
  city: s,
  countryId: n,
  zip: s,
  phone: s,
  affiliateCode: s,
  externalId: s,
  userType: o('RevudaOTTUserType'),
  dynamicData: m('RevudaStringValue'),
  isHouseholdMaster: ro(b),
  suspensionState: ro(e('RevudaHouseholdSuspensionState')),
  userState: ro(e('RevudaUserState')),
  roleIds: s,
  createDate: ro(n),
  updateDate: ro(n),
  lastLoginDate: ro(n),
  failedLoginCount: ro(n),
}) {}
export class RevudaOTTUserFilter extends type(RevudaFilter, {
  usernameEqual: s,
  externalIdEqual: s,
  idIn: s,
  roleIdsIn: s,
  emailEqual: s,
}) {}
export class RevudaOTTUserListResponse extends type(RevudaListResponse, { objects: a('RevudaOTTUser') }) {}

export class RevudaOTTUserDynamicData extends type(RevudaObjectBase, {
  userId: s,
  key: s,
  value: o('RevudaStringValue'),
}) {}
/** `zs` is the session token. */
export class RevudaLoginSession extends type(RevudaObjectBase, { zs: s, expiry: n }) {}
export class RevudaLoginResponse extends type(RevudaObjectBase, {
  user: o('RevudaOTTUser'),
  loginSession: o('RevudaLoginSession'),
}) {}
export class RevudaSession extends type(RevudaObjectBase, { zs: s }) {}
export class RevudaSessionInfo extends type(RevudaSession, {}) {}
export class RevudaSessionCharacteristic extends type(RevudaObjectBase, {
  userId: s,
  householdId: n,
  udid: s,
  expiration: n,
  regionId: n,
}) {}
export class RevudaAppToken extends type(RevudaObjectBase, {
  id: ro(s),
  partnerId: ro(n),
  token: ro(s),
  createDate: ro(n),
  updateDate: ro(n),
}) {}
export class RevudaUserLoginPin extends type(RevudaObjectBase, { pinCode: s, expirationTime: n }) {}

export enum RevudaPinType {
  parental = 'parental',
  purchase = 'purchase',
}
export class RevudaPin extends type(RevudaObjectBase, { pin: s, type: e('RevudaPinType') }) {}
export class RevudaRegexExpression extends type(RevudaObjectBase, {}) {}

export class RevudaPasswordPolicy extends type(RevudaCrudObject, {
  id: ro(n),
  name: s,
  userRoleIds: s,
  historyCount: n,
  expiration: n,
  complexities: a('RevudaRegexExpression'),
  lockoutFailuresCount: n,
}) {}
export class RevudaPasswordPolicyFilter extends type(RevudaCrudFilter, { userRoleIdIn: s }) {}
export class RevudaPasswordPolicyListResponse extends type(RevudaListResponse, {
  objects: a('RevudaPasswordPolicy'),
}) {}

register({
  RevudaOTTUserType,
  RevudaBaseOTTUser,
  RevudaOTTUser,
  RevudaOTTUserFilter,
  RevudaOTTUserListResponse,
  RevudaOTTUserDynamicData,
  RevudaLoginSession,
  RevudaLoginResponse,
  RevudaSession,
  RevudaSessionInfo,
  RevudaSessionCharacteristic,
  RevudaAppToken,
  RevudaUserLoginPin,
  RevudaPin,
  RevudaRegexExpression,
  RevudaPasswordPolicy,
  RevudaPasswordPolicyFilter,
  RevudaPasswordPolicyListResponse,
})
