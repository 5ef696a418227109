import { action } from '../core/action'
import { o } from '../core/properties'

export class UserAssetRuleListAction extends action(
  'userassetrule',
  'list',
  { filter: o('RevudaUserAssetRuleFilter') },
  o('RevudaUserAssetRuleListResponse'),
) {}
