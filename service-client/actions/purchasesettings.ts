import { action } from '../core/action'
import { e, o } from '../core/properties'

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
