import { b, o } from '../core/properties'
import { action } from '../core/RevudaRequest'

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
