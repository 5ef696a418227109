import { o, v } from '../core/properties'
import { action } from '../core/RevudaRequest'

export class EpgServicePartnerConfigurationGetAction extends action(
  'epgservicepartnerconfiguration',
  'get',
  {},
  o('RevudaEpgServicePartnerConfiguration'),
) {}
export class EpgServicePartnerConfigurationUpdateAction extends action(
  'epgservicepartnerconfiguration',
  'update',
  { config: o('RevudaEpgServicePartnerConfiguration') },
  v,
) {}
