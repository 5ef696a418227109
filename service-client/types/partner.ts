import { a, b, e, m, n, ro, s } from '../core/properties'
import { RevudaObjectBase } from '../core/RevudaObjectBase'
import { register, type } from '../core/type'
import { RevudaFilter, RevudaListResponse } from './common'

export class RevudaPartner extends type(RevudaObjectBase, { id: n, name: s, createDate: n, updateDate: n }) {}
export class RevudaPartnerFilter extends type(RevudaFilter, { idIn: s }) {}
export class RevudaPartnerListResponse extends type(RevudaListResponse, { objects: a('RevudaPartner') }) {}

export class RevudaPartnerSetup extends type(RevudaObjectBase, {}) {}
export class RevudaPartnerPremiumServices extends type(RevudaObjectBase, {}) {}

export enum RevudaPartnerConfigurationType {
  base = 'Base',
  catalog = 'Catalog',
  commerce = 'Commerce',
  concurrency = 'Concurrency',
  customfields = 'CustomFields',
  defaultparentalsettings = 'DefaultParentalSettings',
  defaultpaymentgateway = 'DefaultPaymentGateway',
  enablepaymentgatewayselection = 'EnablePaymentGatewaySelection',
  general = 'General',
  objectvirtualasset = 'ObjectVirtualAsset',
  opc = 'Opc',
  ossadapter = 'OSSAdapter',
  payment = 'Payment',
  playback = 'Playback',
  security = 'Security',
}
export class RevudaPartnerConfiguration extends type(RevudaObjectBase, {}) {}
export class RevudaPartnerConfigurationFilter extends type(RevudaFilter, {
  partnerConfigurationTypeEqual: e('RevudaPartnerConfigurationType'),
}) {}
export class RevudaPartnerConfigurationListResponse extends type(RevudaListResponse, {
  objects: a('RevudaPartnerConfiguration'),
}) {}

export enum RevudaObjectVirtualAssetInfoType {
  boxset = 'Boxset',
  category = 'Category',
  segment = 'Segment',
  subscription = 'Subscription',
  tvod = 'Tvod',
}
export class RevudaObjectVirtualAssetInfo extends type(RevudaObjectBase, {
  assetStructId: n,
  metaId: n,
  type: e('RevudaObjectVirtualAssetInfoType'),
  extendedTypes: m('RevudaLongValue'),
}) {}
export class RevudaObjectVirtualAssetPartnerConfig extends type(RevudaPartnerConfiguration, {
  objectVirtualAssets: a('RevudaObjectVirtualAssetInfo'),
}) {}
export class RevudaEpgServicePartnerConfiguration extends type(RevudaObjectBase, {
  numberOfSlots: n,
  firstSlotOffset: n,
}) {}
export class RevudaTimeShiftedTvPartnerSettings extends type(RevudaObjectBase, {
  enableCatchUp: b,
  enableStartOver: b,
  enableTrickPlay: b,
  catchUpBuffer: n,
  trickPlayBuffer: n,
  enableCdvr: b,
  recordingScheduleWindow: n,
  paddingBefore: n,
  paddingAfter: n,
  protectionPolicy: s,
  recordingLifetime: n,
  quotaPolicy: s,
}) {}

export class RevudaRegistrySettings extends type(RevudaObjectBase, { key: s, value: s }) {}
export class RevudaRegistrySettingsListResponse extends type(RevudaListResponse, {
  objects: a('RevudaRegistrySettings'),
}) {}

export class RevudaSearchPriorityGroup extends type(RevudaObjectBase, { id: ro(n) }) {}
export class RevudaSearchPriorityGroupFilter extends type(RevudaFilter, {}) {}
export class RevudaSearchPriorityGroupListResponse extends type(RevudaListResponse, {
  objects: a('RevudaSearchPriorityGroup'),
}) {}

export class RevudaSearchPriorityGroupOrderedIdsSet extends type(RevudaObjectBase, {}) {}

register({
  RevudaPartner,
  RevudaPartnerFilter,
  RevudaPartnerListResponse,
  RevudaPartnerSetup,
  RevudaPartnerPremiumServices,
  RevudaPartnerConfiguration,
  RevudaPartnerConfigurationFilter,
  RevudaPartnerConfigurationListResponse,
  RevudaObjectVirtualAssetInfo,
  RevudaObjectVirtualAssetPartnerConfig,
  RevudaEpgServicePartnerConfiguration,
  RevudaTimeShiftedTvPartnerSettings,
  RevudaRegistrySettings,
  RevudaRegistrySettingsListResponse,
  RevudaSearchPriorityGroup,
  RevudaSearchPriorityGroupFilter,
  RevudaSearchPriorityGroupListResponse,
  RevudaSearchPriorityGroupOrderedIdsSet,
})
