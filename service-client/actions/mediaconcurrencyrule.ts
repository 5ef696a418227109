import { o } from '../core/properties'
import { action } from '../core/RevudaRequest'

export class MediaConcurrencyRuleListAction extends action(
  'mediaconcurrencyrule',
  'list',
  {},
  o('RevudaMediaConcurrencyRuleListResponse'),
) {}
