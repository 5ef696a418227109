/*
 * Declares the requests that manage user rules for assets and attach them to a user or detach
 * them.
 */
import { action } from '../core/action'
import { n, o, v } from '../core/properties'

export class AssetUserRuleAddAction extends action(
  'assetuserrule',
  'add',
  { assetUserRule: o('RevudaAssetUserRule') },
  o('RevudaAssetUserRule'),
) {}
/**
 * Names only the rule. The user isn't among the declared parameters, here or in the detach
 * request.
 */
export class AssetUserRuleAttachUserAction extends action('assetuserrule', 'attachUser', { ruleId: n }, v) {}
/**
 * Answers with `v`, whereas deleting an asset rule answers with `b`.
 */
export class AssetUserRuleDeleteAction extends action('assetuserrule', 'delete', { id: n }, v) {}
export class AssetUserRuleDetachUserAction extends action('assetuserrule', 'detachUser', { ruleId: n }, v) {}
export class AssetUserRuleListAction extends action(
  'assetuserrule',
  'list',
  { filter: o('RevudaAssetUserRuleFilter') },
  o('RevudaAssetUserRuleListResponse'),
) {}
export class AssetUserRuleUpdateAction extends action(
  'assetuserrule',
  'update',
  { id: n, assetUserRule: o('RevudaAssetUserRule') },
  o('RevudaAssetUserRule'),
) {}
