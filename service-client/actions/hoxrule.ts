/*
 * Declares hoxrule list, which takes a RevudaHoxRuleFilter and no pager.
 */
import { action } from '../core/action'
import { o } from '../core/properties'

export class HoxRuleListAction extends action(
  'hoxrule',
  'list',
  { filter: o('RevudaHoxRuleFilter') },
  o('RevudaHoxRuleListResponse'),
) {}
