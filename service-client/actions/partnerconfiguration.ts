import { action } from '../core/action'
import { b, o } from '../core/properties'

export class PartnerConfigurationListAction extends action(
  'partnerconfiguration',
  'list',
  { filter: o('RevudaPartnerConfigurationFilter') },
  o('RevudaPartnerConfigurationListResponse'),
) {}
export class PartnerConfigurationUpdateAction extends action(
  'partnerconfiguration',
  'update',
  { configuration: o('RevudaPartnerConfiguration') },
  b,
) {}
