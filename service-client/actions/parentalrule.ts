import { action } from '../core/action'
import { b, e, n, o } from '../core/properties'

export class ParentalRuleAddAction extends action(
  'parentalrule',
  'add',
  { parentalRule: o('RevudaParentalRule') },
  o('RevudaParentalRule'),
) {}
export class ParentalRuleDeleteAction extends action('parentalrule', 'delete', { id: n }, b) {}
export class ParentalRuleDisableAction extends action(
  'parentalrule',
  'disable',
  { ruleId: n, entityReference: e('RevudaEntityReferenceBy') },
  b,
) {}
export class ParentalRuleDisableDefaultAction extends action(
  'parentalrule',
  'disableDefault',
  { entityReference: e('RevudaEntityReferenceBy') },
  b,
) {}
export class ParentalRuleEnableAction extends action(
  'parentalrule',
  'enable',
  { ruleId: n, entityReference: e('RevudaEntityReferenceBy') },
  b,
) {}
export class ParentalRuleGetAction extends action('parentalrule', 'get', { id: n }, o('RevudaParentalRule')) {}
export class ParentalRuleListAction extends action(
  'parentalrule',
  'list',
  { filter: o('RevudaParentalRuleFilter') },
  o('RevudaParentalRuleListResponse'),
) {}
export class ParentalRuleUpdateAction extends action(
  'parentalrule',
  'update',
  { id: n, parentalRule: o('RevudaParentalRule') },
  o('RevudaParentalRule'),
) {}
