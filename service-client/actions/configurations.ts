/*
 * Declares the requests that manage configurations and serve one to a device. Most are built by
 * `action`, but the serving one extends `fileAction`.
 */
import { action, fileAction } from '../core/action'
import { b, n, o, s } from '../core/properties'

export class ConfigurationsAddAction extends action(
  'configurations',
  'add',
  { configurations: o('RevudaConfigurations') },
  o('RevudaConfigurations'),
) {}
export class ConfigurationsDeleteAction extends action('configurations', 'delete', { id: s }, b) {}
export class ConfigurationsGetAction extends action('configurations', 'get', { id: s }, o('RevudaConfigurations')) {}
export class ConfigurationsListAction extends action(
  'configurations',
  'list',
  { filter: o('RevudaConfigurationsFilter') },
  o('RevudaConfigurationsListResponse'),
) {}
/**
 * `fileAction` takes no answer type, so only three arguments are given. The device is described by
 * its own properties, not by the `id` of a configuration.
 */
export class ConfigurationsServeByDeviceAction extends fileAction('configurations', 'serveByDevice', {
  applicationName: s,
  clientVersion: s,
  platform: s,
  udid: s,
  tag: s,
  partnerId: n,
}) {}
export class ConfigurationsUpdateAction extends action(
  'configurations',
  'update',
  { id: s, configurations: o('RevudaConfigurations') },
  o('RevudaConfigurations'),
) {}
