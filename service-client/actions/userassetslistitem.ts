import { action } from '../core/action'
import { b, e, o, s } from '../core/properties'

export class UserAssetsListItemAddAction extends action(
  'userassetslistitem',
  'add',
  { userAssetsListItem: o('RevudaUserAssetsListItem') },
  o('RevudaUserAssetsListItem'),
) {}
export class UserAssetsListItemDeleteAction extends action(
  'userassetslistitem',
  'delete',
  { assetId: s, listType: e('RevudaUserAssetsListType') },
  b,
) {}
export class UserAssetsListItemGetAction extends action(
  'userassetslistitem',
  'get',
  { assetId: s, listType: e('RevudaUserAssetsListType'), itemType: e('RevudaUserAssetsListItemType') },
  o('RevudaUserAssetsListItem'),
) {}
