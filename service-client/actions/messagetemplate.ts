import { e, o } from '../core/properties'
import { action } from '../core/RevudaRequest'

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
