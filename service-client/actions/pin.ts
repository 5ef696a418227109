import { action } from '../core/action'
import { b, e, n, o, s } from '../core/properties'

export class PinGetAction extends action(
  'pin',
  'get',
  { by: e('RevudaEntityReferenceBy'), type: e('RevudaPinType'), ruleId: n },
  o('RevudaPin'),
) {}
export class PinUpdateAction extends action(
  'pin',
  'update',
  { by: e('RevudaEntityReferenceBy'), type: e('RevudaPinType'), pin: o('RevudaPin'), ruleId: n },
  o('RevudaPin'),
) {}
export class PinValidateAction extends action('pin', 'validate', { pin: s, type: e('RevudaPinType'), ruleId: n }, b) {}
