/*
 * Declares the requests that add, list, update and delete asset rules.
 */
import { action } from '../core/action'
import { b, n, o } from '../core/properties'

export class AssetRuleAddAction extends action(
  'assetrule',
  'add',
  { assetRule: o('RevudaAssetRule') },
  o('RevudaAssetRule'),
) {}
export class AssetRuleDeleteAction extends action('assetrule', 'delete', { id: n }, b) {}
/**
 * Takes no pager, so a caller has only the filter to narrow the list with.
 */
export class AssetRuleListAction extends action(
  'assetrule',
  'list',
  { filter: o('RevudaAssetRuleFilter') },
  o('RevudaAssetRuleListResponse'),
) {}
export class AssetRuleUpdateAction extends action(
  'assetrule',
  'update',
  { id: n, assetRule: o('RevudaAssetRule') },
  o('RevudaAssetRule'),
) {}
