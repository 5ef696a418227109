import { a, b, e, n, ro, s } from '../core/properties'
import { RevudaObjectBase } from '../core/RevudaObjectBase'
import { register, type } from '../core/type'
import {
  RevudaCrudFilter,
  RevudaCrudObject,
  RevudaFilter,
  RevudaListResponse,
  RevudaRelatedObjectFilter,
} from './common'

/** `frequencyNextDeviceAction`, when the next device may change, is in seconds since 1970. */
export class RevudaHousehold extends type(RevudaObjectBase, {
  id: n,
  externalId: s,
  devicesLimit: n,
  concurrentLimit: n,
  isFrequencyEnabled: b,
  frequencyNextDeviceAction: n,
}) {}
export class RevudaHouseholdFilter extends type(RevudaFilter, { externalIdEqual: s }) {}
export class RevudaHouseholdListResponse extends type(RevudaListResponse, { objects: a('RevudaHousehold') }) {}

export enum RevudaHouseholdFrequencyType {
  devices = 'devices',
  users = 'users',
}
/** Recording time in seconds. */
export class RevudaHouseholdQuota extends type(RevudaObjectBase, {
  householdId: ro(n),
  totalQuota: ro(n),
  availableQuota: ro(n),
}) {}

export class RevudaHouseholdLimitations extends type(RevudaObjectBase, {
  id: ro(n),
  devicesLimit: n,
  usersLimit: n,
  concurrentLimit: n,
}) {}
export class RevudaHouseholdLimitationsListResponse extends type(RevudaListResponse, {
  objects: a('RevudaHouseholdLimitations'),
}) {}

export class RevudaHouseholdUser extends type(RevudaObjectBase, { householdId: n, userId: s }) {}
export class RevudaHouseholdUserFilter extends type(RevudaFilter, { householdIdEqual: n }) {}
export class RevudaHouseholdUserListResponse extends type(RevudaListResponse, { objects: a('RevudaHouseholdUser') }) {}

export class RevudaHouseholdSegment extends type(RevudaCrudObject, { segmentId: n, householdId: n }) {}
export class RevudaHouseholdSegmentFilter extends type(RevudaCrudFilter, { wSql: s }) {}
export class RevudaHouseholdSegmentListResponse extends type(RevudaListResponse, {
  objects: a('RevudaHouseholdSegment'),
}) {}

export class RevudaHouseholdCoupon extends type(RevudaCrudObject, { code: s, lastUsageDate: n }) {}
export class RevudaHouseholdCouponFilter extends type(RevudaCrudFilter, {
  businessModuleTypeEqual: e('RevudaTransactionType'),
  businessModuleIdEqual: n,
  couponCode: s,
  status: e('RevudaCouponStatus'),
}) {}
export class RevudaHouseholdCouponListResponse extends type(RevudaListResponse, {
  objects: a('RevudaHouseholdCoupon'),
}) {}

export class RevudaHouseholdCouponCodeFilter extends type(RevudaRelatedObjectFilter, {}) {}

export enum RevudaEntityReferenceBy {
  household = 'household',
  user = 'user',
}
export class RevudaHomeNetwork extends type(RevudaObjectBase, { externalId: s }) {}
export class RevudaHomeNetworkListResponse extends type(RevudaListResponse, { objects: a('RevudaHomeNetwork') }) {}

export class RevudaSuspendSettings extends type(RevudaObjectBase, {}) {}

register({
  RevudaHousehold,
  RevudaHouseholdFilter,
  RevudaHouseholdListResponse,
  RevudaHouseholdQuota,
  RevudaHouseholdLimitations,
  RevudaHouseholdLimitationsListResponse,
  RevudaHouseholdUser,
  RevudaHouseholdUserFilter,
  RevudaHouseholdUserListResponse,
  RevudaHouseholdSegment,
  RevudaHouseholdSegmentFilter,
  RevudaHouseholdSegmentListResponse,
  RevudaHouseholdCoupon,
  RevudaHouseholdCouponFilter,
  RevudaHouseholdCouponListResponse,
  RevudaHouseholdCouponCodeFilter,
  RevudaHomeNetwork,
  RevudaHomeNetworkListResponse,
  RevudaSuspendSettings,
})
