import { a, b, e, m, n, o, ro, s } from '../core/properties'
import { RevudaObjectBase } from '../core/RevudaObjectBase'
import { register, type } from '../core/type'
import {
  RevudaCrudFilter,
  RevudaCrudObject,
  RevudaFilter,
  RevudaListResponse,
  RevudaOTTObjectSupportNullable,
} from './common'

export enum RevudaDeviceStatus {
  activated = 'ACTIVATED',
  notActivated = 'NOT_ACTIVATED',
  pending = 'PENDING',
}
/** `activatedOn` and `lastActivityTime` are seconds since 1970; 0 means never. */
export class RevudaHouseholdDevice extends type(RevudaOTTObjectSupportNullable, {
  householdId: n,
  udid: s,
  name: s,
  brandId: n,
  activatedOn: n,
  status: ro(e('RevudaDeviceStatus')),
  deviceFamilyId: ro(n),
  drm: ro(o('RevudaCustomDrmPlaybackPluginData')),
  externalId: s,
  macAddress: s,
  dynamicData: m('RevudaStringValue'),
  model: s,
  manufacturer: s,
  manufacturerId: ro(n),
  lastActivityTime: ro(n),
}) {}
export class RevudaHouseholdDeviceFilter extends type(RevudaFilter, {
  householdIdEqual: n,
  deviceFamilyIdIn: s,
  externalIdEqual: s,
}) {}
export class RevudaHouseholdDeviceListResponse extends type(RevudaListResponse, {
  objects: a('RevudaHouseholdDevice'),
}) {}

export class RevudaDevicePin extends type(RevudaObjectBase, { pin: s }) {}

export class RevudaStreamingDevice extends type(RevudaObjectBase, {
  asset: ro(o('RevudaSlimAsset')),
  userId: ro(s),
  udid: s,
}) {}
export class RevudaStreamingDeviceFilter extends type(RevudaFilter, { assetTypeEqual: e('RevudaAssetType') }) {}
export class RevudaStreamingDeviceListResponse extends type(RevudaListResponse, {
  objects: a('RevudaStreamingDevice'),
}) {}

export class RevudaDeviceBrand extends type(RevudaObjectBase, { id: ro(n), name: s }) {}
export class RevudaDeviceBrandListResponse extends type(RevudaListResponse, { objects: a('RevudaDeviceBrand') }) {}

export class RevudaDeviceFamily extends type(RevudaObjectBase, { id: ro(n) }) {}
export class RevudaDeviceFamilyListResponse extends type(RevudaListResponse, { objects: a('RevudaDeviceFamily') }) {}

export class RevudaDeviceReferenceData extends type(RevudaCrudObject, { id: ro(n), name: s, status: b }) {}
export class RevudaDeviceReferenceDataFilter extends type(RevudaCrudFilter, { idIn: s }) {}
export class RevudaDeviceManufacturersReferenceDataFilter extends type(RevudaDeviceReferenceDataFilter, {
  nameEqual: s,
}) {}
export class RevudaDeviceReferenceDataListResponse extends type(RevudaListResponse, {
  objects: a('RevudaDeviceReferenceData'),
}) {}

export class RevudaDeviceManufacturerInformation extends type(RevudaDeviceReferenceData, {}) {}

export class RevudaReport extends type(RevudaObjectBase, { udid: s, lastAccessDate: n }) {}
export class RevudaReportFilter extends type(RevudaFilter, {}) {}
export class RevudaDeviceReportFilter extends type(RevudaReportFilter, { lastAccessDateGreaterThanOrEqual: n }) {}
export class RevudaReportListResponse extends type(RevudaListResponse, { objects: a('RevudaReport') }) {}

register({
  RevudaHouseholdDevice,
  RevudaHouseholdDeviceFilter,
  RevudaHouseholdDeviceListResponse,
  RevudaDevicePin,
  RevudaStreamingDevice,
  RevudaStreamingDeviceFilter,
  RevudaStreamingDeviceListResponse,
  RevudaDeviceBrand,
  RevudaDeviceBrandListResponse,
  RevudaDeviceFamily,
  RevudaDeviceFamilyListResponse,
  RevudaDeviceReferenceData,
  RevudaDeviceReferenceDataFilter,
  RevudaDeviceManufacturersReferenceDataFilter,
  RevudaDeviceReferenceDataListResponse,
  RevudaDeviceManufacturerInformation,
  RevudaReport,
  RevudaReportFilter,
  RevudaDeviceReportFilter,
  RevudaReportListResponse,
})
