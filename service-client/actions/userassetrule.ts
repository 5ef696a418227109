import { o } from '../core/properties'
import { action } from '../core/RevudaRequest'

export class UserAssetRuleListAction extends action(
  'userassetrule',
  'list',
  { filter: o('RevudaUserAssetRuleFilter') },
  o('RevudaUserAssetRuleListResponse'),
) {}
