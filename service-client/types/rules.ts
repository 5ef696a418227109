/*
 * Models the rules themselves and the filters and lists used to fetch them. Asset, asset user,
 * business module and Hox rules share the base `RevudaRule`; parental, concurrency and user asset
 * rules stand apart from it. Conditions and actions are held as lists whose element types are
 * named by string, which is why no action class is imported.
 */
import { a, b, e, n, o, ro, s } from '../core/properties'
import { RevudaObjectBase } from '../core/RevudaObjectBase'
import { register, type } from '../core/type'
import { RevudaFilter, RevudaListResponse, RevudaOTTObjectSupportNullable } from './common'

/**
 * Gives its descendants an id, name, description and label; what a rule does comes from the lists
 * added below.
 */
export class RevudaRule extends type(RevudaOTTObjectSupportNullable, {
  id: ro(n),
  name: s,
  description: s,
  label: s,
}) {}

export enum RevudaAssetRuleStatus {
  inProgress = 'IN_PROGRESS',
  ready = 'READY',
}
/**
 * Pairs conditions with actions from the asset rule branch only.
 */
export class RevudaAssetRule extends type(RevudaRule, {
  conditions: a('RevudaCondition'),
  actions: a('RevudaAssetRuleAction'),
}) {}
/**
 * Matches conditions and actions by type, not by content. `assetApplied` takes an asset object,
 * while `assetRuleIdEqual` picks one rule.
 */
export class RevudaAssetRuleFilter extends type(RevudaFilter, {
  conditionsContainType: e('RevudaRuleConditionType'),
  assetApplied: o('RevudaSlimAsset'),
  actionsContainType: e('RevudaRuleActionType'),
  assetRuleIdEqual: n,
}) {}
export class RevudaAssetRuleListResponse extends type(RevudaListResponse, { objects: a('RevudaAssetRule') }) {}

/**
 * Has actions but no conditions, unlike asset and business module rules.
 */
export class RevudaAssetUserRule extends type(RevudaRule, { actions: a('RevudaAssetUserRuleAction') }) {}
export class RevudaAssetUserRuleFilter extends type(RevudaFilter, {
  attachedUserIdEqualCurrent: b,
  actionsContainType: e('RevudaRuleActionType'),
}) {}
export class RevudaAssetUserRuleListResponse extends type(RevudaListResponse, { objects: a('RevudaAssetUserRule') }) {}

/**
 * Same layout as an asset rule, but its actions come from the discount and free playback branch.
 */
export class RevudaBusinessModuleRule extends type(RevudaRule, {
  conditions: a('RevudaCondition'),
  actions: a('RevudaBusinessModuleRuleAction'),
}) {}
/**
 * The `Applied` fields describe a business module, given as type and id together, because an id
 * alone doesn't tell which kind of product it belongs to.
 */
export class RevudaBusinessModuleRuleFilter extends type(RevudaFilter, {
  businessModuleTypeApplied: e('RevudaTransactionType'),
  businessModuleIdApplied: n,
  segmentIdsApplied: s,
  actionsContainType: e('RevudaRuleActionType'),
}) {}
export class RevudaBusinessModuleRuleListResponse extends type(RevudaListResponse, {
  objects: a('RevudaBusinessModuleRule'),
}) {}

/**
 * Capitalised here, but `RevudaRuleType` below spells the same words 'device' and 'geo', so values
 * can't be passed between the two enums.
 */
export enum RevudaHoxRuleType {
  device = 'Device',
  geo = 'Geo',
}
export class RevudaHoxRule extends type(RevudaRule, { ruleType: ro(e('RevudaHoxRuleType')) }) {}
export class RevudaHoxRuleFilter extends type(RevudaFilter, { ruleTypeEqual: e('RevudaHoxRuleType'), nameEqual: s }) {}
export class RevudaHoxRuleListResponse extends type(RevudaListResponse, { objects: a('RevudaHoxRule') }) {}

/**
 * Declares only an id and doesn't extend `RevudaRule`, so there is no name or description to read.
 */
export class RevudaParentalRule extends type(RevudaObjectBase, { id: ro(n) }) {}
export class RevudaParentalRuleFilter extends type(RevudaFilter, {
  entityReferenceEqual: e('RevudaEntityReferenceBy'),
}) {}
export class RevudaParentalRuleListResponse extends type(RevudaListResponse, { objects: a('RevudaParentalRule') }) {}

/**
 * Has no id declared; the limitation type is its only field.
 */
export class RevudaMediaConcurrencyRule extends type(RevudaObjectBase, {
  concurrencyLimitationType: e('RevudaConcurrencyLimitationType'),
}) {}
export class RevudaMediaConcurrencyRuleListResponse extends type(RevudaListResponse, {
  objects: a('RevudaMediaConcurrencyRule'),
}) {}

/**
 * All values are lower case except 'AssetUser', so lower-casing input would break that one match.
 */
export enum RevudaRuleType {
  parental = 'parental',
  geo = 'geo',
  userType = 'user_type',
  device = 'device',
  assetuser = 'AssetUser',
  network = 'network',
}
/**
 * Repeats name and description instead of inheriting them from `RevudaRule`, and says through
 * `ruleType` which kind of rule it stands for.
 */
export class RevudaUserAssetRule extends type(RevudaObjectBase, {
  ruleType: e('RevudaRuleType'),
  name: s,
  description: s,
}) {}
/**
 * Identifies an asset by id and type, both declared with `n`, so the type is not an enum reference
 * here.
 */
export class RevudaUserAssetRuleFilter extends type(RevudaFilter, { assetIdEqual: n, assetTypeEqual: n }) {}
export class RevudaUserAssetRuleListResponse extends type(RevudaListResponse, { objects: a('RevudaUserAssetRule') }) {}

export enum RevudaAssetLifeCycleRuleActionType {
  add = 'ADD',
  remove = 'REMOVE',
}
export enum RevudaAssetLifeCycleRuleTransitionType {
  businessModel = 'BUSINESS_MODEL',
  tag = 'TAG',
}

register({
  RevudaRule,
  RevudaAssetRule,
  RevudaAssetRuleFilter,
  RevudaAssetRuleListResponse,
  RevudaAssetUserRule,
  RevudaAssetUserRuleFilter,
  RevudaAssetUserRuleListResponse,
  RevudaBusinessModuleRule,
  RevudaBusinessModuleRuleFilter,
  RevudaBusinessModuleRuleListResponse,
  RevudaHoxRule,
  RevudaHoxRuleFilter,
  RevudaHoxRuleListResponse,
  RevudaParentalRule,
  RevudaParentalRuleFilter,
  RevudaParentalRuleListResponse,
  RevudaMediaConcurrencyRule,
  RevudaMediaConcurrencyRuleListResponse,
  RevudaUserAssetRule,
  RevudaUserAssetRuleFilter,
  RevudaUserAssetRuleListResponse,
})
