import { a, b, e, n, ro, s } from '../core/properties'
import { RevudaObjectBase } from '../core/RevudaObjectBase'
import { register, type } from '../core/type'
import { RevudaFilter, RevudaListResponse } from './common'

export enum RevudaPlatform {
  android = 'Android',
  blackberry = 'Blackberry',
  ctv = 'CTV',
  ios = 'iOS',
  other = 'Other',
  stb = 'STB',
  windowsphone = 'WindowsPhone',
}
export class RevudaConfigurations extends type(RevudaObjectBase, {
  id: ro(s),
  partnerId: ro(n),
  configurationGroupId: s,
  appName: s,
  clientVersion: s,
  platform: e('RevudaPlatform'),
  externalPushId: s,
  isForceUpdate: b,
  content: s,
}) {}
export class RevudaConfigurationsFilter extends type(RevudaFilter, { configurationGroupIdEqual: s }) {}
export class RevudaConfigurationsListResponse extends type(RevudaListResponse, {
  objects: a('RevudaConfigurations'),
}) {}

export class RevudaConfigurationGroup extends type(RevudaObjectBase, { id: ro(s), name: s, isDefault: b }) {}
export class RevudaConfigurationGroupListResponse extends type(RevudaListResponse, {
  objects: a('RevudaConfigurationGroup'),
}) {}

export class RevudaConfigurationGroupDevice extends type(RevudaObjectBase, { configurationGroupId: s, udid: s }) {}
export class RevudaConfigurationGroupDeviceFilter extends type(RevudaFilter, { configurationGroupIdEqual: s }) {}
export class RevudaConfigurationGroupDeviceListResponse extends type(RevudaListResponse, {
  objects: a('RevudaConfigurationGroupDevice'),
}) {}

export class RevudaConfigurationGroupTag extends type(RevudaObjectBase, { configurationGroupId: s, tag: s }) {}
export class RevudaConfigurationGroupTagFilter extends type(RevudaFilter, { configurationGroupIdEqual: s }) {}
export class RevudaConfigurationGroupTagListResponse extends type(RevudaListResponse, {
  objects: a('RevudaConfigurationGroupTag'),
}) {}

register({
  RevudaConfigurations,
  RevudaConfigurationsFilter,
  RevudaConfigurationsListResponse,
  RevudaConfigurationGroup,
  RevudaConfigurationGroupListResponse,
  RevudaConfigurationGroupDevice,
  RevudaConfigurationGroupDeviceFilter,
  RevudaConfigurationGroupDeviceListResponse,
  RevudaConfigurationGroupTag,
  RevudaConfigurationGroupTagFilter,
  RevudaConfigurationGroupTagListResponse,
})
