import { action } from '../core/action'
import { b, n, o } from '../core/properties'

export class UsageModuleAddAction extends action(
  'usagemodule',
  'add',
  { usageModule: o('RevudaUsageModule') },
  o('RevudaUsageModule'),
) {}
export class UsageModuleDeleteAction extends action('usagemodule', 'delete', { id: n }, b) {}
export class UsageModuleListAction extends action(
  'usagemodule',
  'list',
  { filter: o('RevudaUsageModuleFilter') },
  o('RevudaUsageModuleListResponse'),
) {}
export class UsageModuleUpdateAction extends action(
  'usagemodule',
  'update',
  { id: n, usageModule: o('RevudaUsageModule') },
  o('RevudaUsageModule'),
) {}
