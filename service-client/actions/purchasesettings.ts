import { e, o } from '../core/properties'
import { action } from '../core/RevudaRequest'

export class PurchaseSettingsGetAction extends action(
  'purchasesettings',
  'get',
  { by: e('RevudaEntityReferenceBy') },
  o('RevudaPurchaseSettings'),
) {}
export class PurchaseSettingsUpdateAction extends action(
  'purchasesettings',
  'update',
  { entityReference: e('RevudaEntityReferenceBy'), settings: o('RevudaPurchaseSettings') },
  o('RevudaPurchaseSettings'),
) {}
