import { action } from '../core/action'
import { o } from '../core/properties'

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
