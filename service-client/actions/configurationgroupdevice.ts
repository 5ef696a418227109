/*
 * Declares the requests that put devices into configuration groups, look them up and remove them.
 * A device is named by its `udid`.
 */
import { action } from '../core/action'
import { b, o, s } from '../core/properties'

/**
 * Answers with `b`, whereas adding a group or a tag answers with the added object.
 */
export class ConfigurationGroupDeviceAddAction extends action(
  'configurationgroupdevice',
  'add',
  { configurationGroupDevice: o('RevudaConfigurationGroupDevice') },
  b,
) {}
export class ConfigurationGroupDeviceDeleteAction extends action(
  'configurationgroupdevice',
  'delete',
  { udid: s },
  b,
) {}
export class ConfigurationGroupDeviceGetAction extends action(
  'configurationgroupdevice',
  'get',
  { udid: s },
  o('RevudaConfigurationGroupDevice'),
) {}
export class ConfigurationGroupDeviceListAction extends action(
  'configurationgroupdevice',
  'list',
  { filter: o('RevudaConfigurationGroupDeviceFilter'), pager: o('RevudaFilterPager') },
  o('RevudaConfigurationGroupDeviceListResponse'),
) {}
