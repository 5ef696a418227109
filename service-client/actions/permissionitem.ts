import { action } from '../core/action'
import { o } from '../core/properties'

export class PermissionItemListAction extends action(
  'permissionitem',
  'list',
  { filter: o('RevudaPermissionItemFilter'), pager: o('RevudaFilterPager') },
  o('RevudaPermissionItemListResponse'),
) {}
