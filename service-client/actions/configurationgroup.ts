/*
 * Declares the requests that manage configuration groups. Their `id` is declared with `s`, unlike
 * the `n` of most services here.
 */
import { action } from '../core/action'
import { b, o, s } from '../core/properties'

export class ConfigurationGroupAddAction extends action(
  'configurationgroup',
  'add',
  { configurationGroup: o('RevudaConfigurationGroup') },
  o('RevudaConfigurationGroup'),
) {}
export class ConfigurationGroupDeleteAction extends action('configurationgroup', 'delete', { id: s }, b) {}
export class ConfigurationGroupGetAction extends action(
  'configurationgroup',
  'get',
  { id: s },
  o('RevudaConfigurationGroup'),
) {}
/**
 * Takes no filter and no pager, while the lists of a group's devices and tags take a filter.
 */
export class ConfigurationGroupListAction extends action(
  'configurationgroup',
  'list',
  {},
  o('RevudaConfigurationGroupListResponse'),
) {}
export class ConfigurationGroupUpdateAction extends action(
  'configurationgroup',
  'update',
  { id: s, configurationGroup: o('RevudaConfigurationGroup') },
  o('RevudaConfigurationGroup'),
) {}
