import { o } from '../core/properties'
import { action } from '../core/RevudaRequest'

export class HoxRuleListAction extends action(
  'hoxrule',
  'list',
  { filter: o('RevudaHoxRuleFilter') },
  o('RevudaHoxRuleListResponse'),
) {}
