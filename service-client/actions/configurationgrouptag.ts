/*
 * Declares the requests that manage the tags of configuration groups.
 */
import { action } from '../core/action'
import { b, o, s } from '../core/properties'

export class ConfigurationGroupTagAddAction extends action(
  'configurationgrouptag',
  'add',
  { configurationGroupTag: o('RevudaConfigurationGroupTag') },
  o('RevudaConfigurationGroupTag'),
) {}
/**
 * The `tag` itself is the key, here and in the get request, so no `id` is needed.
 */
export class ConfigurationGroupTagDeleteAction extends action('configurationgrouptag', 'delete', { tag: s }, b) {}
export class ConfigurationGroupTagGetAction extends action(
  'configurationgrouptag',
  'get',
  { tag: s },
  o('RevudaConfigurationGroupTag'),
) {}
export class ConfigurationGroupTagListAction extends action(
  'configurationgrouptag',
  'list',
  { filter: o('RevudaConfigurationGroupTagFilter') },
  o('RevudaConfigurationGroupTagListResponse'),
) {}
