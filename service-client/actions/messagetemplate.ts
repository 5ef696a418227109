import { action } from '../core/action'
import { e, o } from '../core/properties'

export class MessageTemplateGetAction extends action(
  'messagetemplate',
  'get',
  { messageType: e('RevudaMessageTemplateType') },
  o('RevudaMessageTemplate'),
) {}
export class MessageTemplateUpdateAction extends action(
  'messagetemplate',
  'update',
  { messageType: e('RevudaMessageTemplateType'), template: o('RevudaMessageTemplate') },
  o('RevudaMessageTemplate'),
) {}
