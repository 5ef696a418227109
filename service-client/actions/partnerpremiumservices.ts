import { o } from '../core/properties'
import { action } from '../core/RevudaRequest'

export class PartnerPremiumServicesGetAction extends action(
  'partnerpremiumservices',
  'get',
  {},
  o('RevudaPartnerPremiumServices'),
) {}
export class PartnerPremiumServicesUpdateAction extends action(
  'partnerpremiumservices',
  'update',
  { partnerPremiumServices: o('RevudaPartnerPremiumServices') },
  o('RevudaPartnerPremiumServices'),
) {}
