import { action } from '../core/action'
import { b, n, o } from '../core/properties'

export class PartnerAddAction extends action(
  'partner',
  'add',
  { partner: o('RevudaPartner'), partnerSetup: o('RevudaPartnerSetup') },
  o('RevudaPartner'),
) {}
export class PartnerCreateIndexesAction extends action('partner', 'createIndexes', {}, b) {}
export class PartnerDeleteAction extends action('partner', 'delete', { id: n }, b) {}
export class PartnerExternalLoginAction extends action('partner', 'externalLogin', {}, o('RevudaLoginSession')) {}
export class PartnerListAction extends action(
  'partner',
  'list',
  { filter: o('RevudaPartnerFilter') },
  o('RevudaPartnerListResponse'),
) {}
