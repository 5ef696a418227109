import { b, e, n, ro, s } from '../core/properties'
import { RevudaObjectBase } from '../core/RevudaObjectBase'
import { register, type } from '../core/type'

export enum RevudaRuleConditionType {
  asset = 'ASSET',
  assetSubscription = 'ASSET_SUBSCRIPTION',
  businessModule = 'BUSINESS_MODULE',
  concurrency = 'CONCURRENCY',
  country = 'COUNTRY',
  date = 'DATE',
  deviceBrand = 'DEVICE_BRAND',
  deviceDynamicData = 'DEVICE_DYNAMIC_DATA',
  deviceFamily = 'DEVICE_FAMILY',
  deviceManufacturer = 'DEVICE_MANUFACTURER',
  deviceModel = 'DEVICE_MODEL',
  deviceUdidDynamicList = 'DEVICE_UDID_DYNAMIC_LIST',
  dynamicKeys = 'DYNAMIC_KEYS',
  header = 'HEADER',
  ipRange = 'IP_RANGE',
  or = 'OR',
  segments = 'SEGMENTS',
  userRole = 'USER_ROLE',
  userSessionProfile = 'USER_SESSION_PROFILE',
  userSubscription = 'USER_SUBSCRIPTION',
}
export class RevudaCondition extends type(RevudaObjectBase, {
  type: ro(e('RevudaRuleConditionType')),
  description: s,
}) {}
export class RevudaNotCondition extends type(RevudaCondition, { not: b }) {}
export class RevudaOrCondition extends type(RevudaCondition, {}) {}
export class RevudaHeaderCondition extends type(RevudaNotCondition, { key: s, value: s }) {}
export class RevudaAssetCondition extends type(RevudaCondition, {}) {}

export enum RevudaConcurrencyLimitationType {
  group = 'Group',
  single = 'Single',
}
export class RevudaConcurrencyCondition extends type(RevudaAssetCondition, {
  limit: n,
  concurrencyLimitationType: e('RevudaConcurrencyLimitationType'),
}) {}
export class RevudaAssetSubscriptionCondition extends type(RevudaCondition, {}) {}
export class RevudaIpRangeCondition extends type(RevudaCondition, { fromIP: s, toIP: s }) {}
export class RevudaCountryCondition extends type(RevudaCondition, {}) {}
export class RevudaDateCondition extends type(RevudaCondition, {}) {}
export class RevudaDynamicKeysCondition extends type(RevudaCondition, {}) {}
export class RevudaBusinessModuleCondition extends type(RevudaCondition, {
  businessModuleType: e('RevudaTransactionType'),
  businessModuleId: n,
}) {}
export class RevudaSegmentsCondition extends type(RevudaCondition, { segmentsIds: s }) {}
export class RevudaSubscriptionCondition extends type(RevudaCondition, { idIn: s }) {}
export class RevudaUserSubscriptionCondition extends type(RevudaSubscriptionCondition, {}) {}
export class RevudaUserRoleCondition extends type(RevudaCondition, { idIn: s }) {}
export class RevudaUserSessionProfileCondition extends type(RevudaCondition, { id: n }) {}
export class RevudaDeviceBrandCondition extends type(RevudaCondition, { idIn: s }) {}
export class RevudaDeviceFamilyCondition extends type(RevudaCondition, { idIn: s }) {}
export class RevudaDeviceManufacturerCondition extends type(RevudaCondition, { idIn: s }) {}
export class RevudaDeviceModelCondition extends type(RevudaCondition, { regexEqual: s }) {}
export class RevudaDeviceDynamicDataCondition extends type(RevudaCondition, { key: s, value: s }) {}
export class RevudaUdidDynamicListCondition extends type(RevudaCondition, { id: n }) {}

register({
  RevudaCondition,
  RevudaNotCondition,
  RevudaOrCondition,
  RevudaHeaderCondition,
  RevudaAssetCondition,
  RevudaConcurrencyCondition,
  RevudaAssetSubscriptionCondition,
  RevudaIpRangeCondition,
  RevudaCountryCondition,
  RevudaDateCondition,
  RevudaDynamicKeysCondition,
  RevudaBusinessModuleCondition,
  RevudaSegmentsCondition,
  RevudaSubscriptionCondition,
  RevudaUserSubscriptionCondition,
  RevudaUserRoleCondition,
  RevudaUserSessionProfileCondition,
  RevudaDeviceBrandCondition,
  RevudaDeviceFamilyCondition,
  RevudaDeviceManufacturerCondition,
  RevudaDeviceModelCondition,
  RevudaDeviceDynamicDataCondition,
  RevudaUdidDynamicListCondition,
})
