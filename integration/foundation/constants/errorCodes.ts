/** No connection, or no answer in time. The client has other codes for what else can go wrong on the way. */
export const NETWORK_ERROR = 'client::request-network-error'

/** Error codes of the service, as its exceptions carry them. */
export enum RecordsErrorCodeEnum {
  ExceededQuota = '3042',
}

export enum HouseholdDeviceGetErrorCodeEnum {
  ExceededLimit = '1001',
  DeviceTypeNotAllowed = '1002',
  DeviceNotInDomain = '1003',
  DeviceNotExists = '1019',
  DeviceRemoved = '50027',
  InvalidZs = '500015',
  ExpiredZs = '500016',
}

export enum HouseholdQuotaErrorCodeEnum {
  /** The household has no recording service. */
  ServiceNotAllowed = '3003',
  AccountCdvrNotEnabled = '3033',
}

export enum HouseholdDeviceRemoveErrorCodeEnum {
  /** Devices may be removed only every so often. */
  LimitationPeriod = '1014',
}

export enum LoginErrorCodeEnum {
  ZsExpired = '500016',
  DeviceNotRegistered = '2019',
  UserSuspended = '2001',
  /** The application token isn't the one that the service knows. */
  AppTokenInvalid = '50022',
  AppTokenNotFound = '500055',
}
