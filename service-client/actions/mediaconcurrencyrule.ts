import { action } from '../core/action'
import { o } from '../core/properties'

export class MediaConcurrencyRuleListAction extends action(
  'mediaconcurrencyrule',
  'list',
  {},
  o('RevudaMediaConcurrencyRuleListResponse'),
) {}
