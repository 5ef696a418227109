import { o } from '../core/properties'
import { action } from '../core/RevudaRequest'

export class PermissionItemListAction extends action(
  'permissionitem',
  'list',
  { filter: o('RevudaPermissionItemFilter'), pager: o('RevudaFilterPager') },
  o('RevudaPermissionItemListResponse'),
) {}
