/*
 * Models the actions that a rule can carry, as a class tree under one base with a type and a
 * description. Three branches match the kinds of rule that use them: asset user rules, business
 * module rules and asset rules. Time offsets and life cycle transitions descend straight from the
 * base. Most file filters come in threes: a parent holds the criterion, and two empty children
 * separate discovery from playback. Parents must stand above their children, because `extends` is
 * evaluated as the module loads.
 */
import { b, e, n, ro, s } from '../core/properties'
import { RevudaObjectBase } from '../core/RevudaObjectBase'
import { register, type } from '../core/type'

/**
 * Values follow two styles: older-looking tokens such as 'BLOCK_PLAYBACK' and mixed-case ones such
 * as 'FilterFileByLabelInPlayback'. The members of the second style are all lower case, so the
 * value can't be worked out from the member name.
 */
export enum RevudaRuleActionType {
  allowPlayback = 'ALLOW_PLAYBACK',
  applyDiscountModule = 'APPLY_DISCOUNT_MODULE',
  applyFreePlayback = 'APPLY_FREE_PLAYBACK',
  applyPlaybackAdapter = 'APPLY_PLAYBACK_ADAPTER',
  assetLifeCycleTransition = 'ASSET_LIFE_CYCLE_TRANSITION',
  block = 'BLOCK',
  blockPlayback = 'BLOCK_PLAYBACK',
  endDateOffset = 'END_DATE_OFFSET',
  filter = 'FILTER',
  filterassetbywsql = 'FilterAssetByWsql',
  filterfilebyaudiocodecindiscovery = 'FilterFileByAudioCodecInDiscovery',
  filterfilebyaudiocodecinplayback = 'FilterFileByAudioCodecInPlayback',
  filterfilebyfiletypeidforassettypeindiscovery = 'FilterFileByFileTypeIdForAssetTypeInDiscovery',
  filterfilebyfiletypeidforassettypeinplayback = 'FilterFileByFileTypeIdForAssetTypeInPlayback',
  filterfilebyfiletypeidindiscovery = 'FilterFileByFileTypeIdInDiscovery',
  filterfilebyfiletypeidinplayback = 'FilterFileByFileTypeIdInPlayback',
  filterfilebylabelindiscovery = 'FilterFileByLabelInDiscovery',
  filterfilebylabelinplayback = 'FilterFileByLabelInPlayback',
  filterfilebyqualityindiscovery = 'FilterFileByQualityInDiscovery',
  filterfilebyqualityinplayback = 'FilterFileByQualityInPlayback',
  filterfilebystreamertypeindiscovery = 'FilterFileByStreamerTypeInDiscovery',
  filterfilebystreamertypeinplayback = 'FilterFileByStreamerTypeInPlayback',
  filterfilebyvideocodecindiscovery = 'FilterFileByVideoCodecInDiscovery',
  filterfilebyvideocodecinplayback = 'FilterFileByVideoCodecInPlayback',
  startDateOffset = 'START_DATE_OFFSET',
  userBlock = 'USER_BLOCK',
}
/**
 * The subclasses don't narrow `type` to their own value, so the class and the `type` field are two
 * separate indications of what an action is.
 */
export class RevudaRuleAction extends type(RevudaObjectBase, { type: ro(e('RevudaRuleActionType')), description: s }) {}
/**
 * Element type of `RevudaAssetUserRule.actions`; it has two children, block and filter.
 */
export class RevudaAssetUserRuleAction extends type(RevudaRuleAction, {}) {}
export class RevudaAssetUserRuleBlockAction extends type(RevudaAssetUserRuleAction, {}) {}
/**
 * Not related to `RevudaFilterAction`, which sits in the asset rule branch, so `instanceof
 * RevudaFilterAction` is false for this one.
 */
export class RevudaAssetUserRuleFilterAction extends type(RevudaAssetUserRuleAction, { applyOnChannel: b }) {}
/**
 * Element type of `RevudaBusinessModuleRule.actions`, with the discount and free playback actions
 * as its children.
 */
export class RevudaBusinessModuleRuleAction extends type(RevudaRuleAction, {}) {}
/**
 * Points to the discount by id; the percentage and dates are in the discount module itself.
 */
export class RevudaApplyDiscountModuleAction extends type(RevudaBusinessModuleRuleAction, { discountModuleId: n }) {}
export class RevudaApplyFreePlaybackAction extends type(RevudaBusinessModuleRuleAction, {}) {}

/**
 * Element type of `RevudaAssetRule.actions`. Playback, adapter, filter and access control actions
 * descend from it, so a new action meant for asset rules belongs under it.
 */
export class RevudaAssetRuleAction extends type(RevudaRuleAction, {}) {}
/**
 * Has the same fields as the block action, so the two opposite actions differ only by class and
 * `type` value.
 */
export class RevudaAllowPlaybackAction extends type(RevudaAssetRuleAction, {}) {}

export class RevudaBlockPlaybackAction extends type(RevudaAssetRuleAction, {}) {}
/**
 * Carries only the adapter's id, with no settings for it.
 */
export class RevudaApplyPlaybackAdapterAction extends type(RevudaAssetRuleAction, { adapterId: n }) {}
/**
 * Common parent of the asset filter and all the file filters, so one `instanceof` check covers
 * them together.
 */
export class RevudaFilterAction extends type(RevudaAssetRuleAction, {}) {}
/**
 * Filters assets by a `wsql` expression, whereas its sibling filters work on files; it has no
 * discovery and playback pair.
 */
export class RevudaFilterAssetByWsqlAction extends type(RevudaFilterAction, { wsql: s }) {}
/**
 * Holds the codec criterion once for both children below, so a change here reaches discovery and
 * playback alike.
 */
export class RevudaFilterFileByAudioCodecAction extends type(RevudaFilterAction, { audioCodecIn: s }) {}
export class RevudaFilterFileByAudioCodecInDiscoveryAction extends type(RevudaFilterFileByAudioCodecAction, {}) {}
export class RevudaFilterFileByAudioCodecInPlaybackAction extends type(RevudaFilterFileByAudioCodecAction, {}) {}
/**
 * Has two roles: parent of the discovery and playback pair, and parent of the narrower asset type
 * variant.
 */
export class RevudaFilterFileByFileTypeIdAction extends type(RevudaFilterAction, { fileTypeIdIn: s }) {}
export class RevudaFilterFileByFileTypeIdInDiscoveryAction extends type(RevudaFilterFileByFileTypeIdAction, {}) {}
export class RevudaFilterFileByFileTypeIdInPlaybackAction extends type(RevudaFilterFileByFileTypeIdAction, {}) {}
/**
 * Keeps `fileTypeIdIn` and adds `assetTypeIn`, so both criteria are present. Its children also
 * pass an `instanceof` check for `RevudaFilterFileByFileTypeIdAction`; test for this class first
 * when the asset type matters.
 */
export class RevudaFilterFileByFileTypeIdForAssetTypeAction extends type(RevudaFilterFileByFileTypeIdAction, {
  assetTypeIn: s,
}) {}
/**
 * Inherits both criteria through two levels: `assetTypeIn` from its parent and `fileTypeIdIn` from
 * the level above.
 */
export class RevudaFilterFileByFileTypeIdForAssetTypeInDiscoveryAction extends type(
  RevudaFilterFileByFileTypeIdForAssetTypeAction,
  {},
) {}
export class RevudaFilterFileByFileTypeIdForAssetTypeInPlaybackAction extends type(
  RevudaFilterFileByFileTypeIdForAssetTypeAction,
  {},
) {}
export class RevudaFilterFileByLabelAction extends type(RevudaFilterAction, { labelIn: s }) {}
export class RevudaFilterFileByLabelInDiscoveryAction extends type(RevudaFilterFileByLabelAction, {}) {}
export class RevudaFilterFileByLabelInPlaybackAction extends type(RevudaFilterFileByLabelAction, {}) {}
export class RevudaFilterFileByQualityAction extends type(RevudaFilterAction, { qualityIn: s }) {}
export class RevudaFilterFileByQualityInDiscoveryAction extends type(RevudaFilterFileByQualityAction, {}) {}
export class RevudaFilterFileByQualityInPlaybackAction extends type(RevudaFilterFileByQualityAction, {}) {}
export class RevudaFilterFileByStreamerTypeAction extends type(RevudaFilterAction, { streamerTypeIn: s }) {}
/**
 * The class name has no `Action` suffix, unlike the audio codec, label and quality pairs. The name
 * is also the key passed to `register`, so it can't be built by adding a fixed ending.
 */
export class RevudaFilterFileByStreamerTypeInDiscovery extends type(RevudaFilterFileByStreamerTypeAction, {}) {}
export class RevudaFilterFileByStreamerTypeInPlayback extends type(RevudaFilterFileByStreamerTypeAction, {}) {}
export class RevudaFilterFileByVideoCodecAction extends type(RevudaFilterAction, { videoCodecIn: s }) {}
export class RevudaFilterFileByVideoCodecInDiscoveryAction extends type(RevudaFilterFileByVideoCodecAction, {}) {}
/**
 * Ends without `Action` although its discovery twin has it, so look the name up instead of
 * deriving one from the other.
 */
export class RevudaFilterFileByVideoCodecInPlayback extends type(RevudaFilterFileByVideoCodecAction, {}) {}

/**
 * Groups the start and end date offsets. Neither child declares an offset field of its own.
 */
export class RevudaTimeOffsetRuleAction extends type(RevudaRuleAction, {}) {}
export class RevudaStartDateOffsetRuleAction extends type(RevudaTimeOffsetRuleAction, {}) {}

/**
 * Parent of the business module and tag transitions; it sits beside the asset rule branch, not
 * inside it.
 */
export class RevudaAssetLifeCycleTransitionAction extends type(RevudaRuleAction, {}) {}
/**
 * The only transition with fields of its own: file types and pay-per-view modules, each in a
 * plural id field.
 */
export class RevudaAssetLifeCycleBuisnessModuleTransitionAction extends type(RevudaAssetLifeCycleTransitionAction, {
  fileTypeIds: s,
  ppvIds: s,
}) {}

/**
 * Declared apart from its start date sibling, which is fine because the shared parent stands above
 * both.
 */
export class RevudaEndDateOffsetRuleAction extends type(RevudaTimeOffsetRuleAction, {}) {}
export class RevudaAssetLifeCycleTagTransitionAction extends type(RevudaAssetLifeCycleTransitionAction, {}) {}
/**
 * Belongs to the asset rule branch and adds no fields, so only the class and `type` set it apart
 * from the playback block.
 */
export class RevudaAccessControlBlockAction extends type(RevudaAssetRuleAction, {}) {}

// Every class in the tree is listed, including the parents that only group others. A new action
// has to be added here as well as declared.
register({
  RevudaRuleAction,
  RevudaAssetUserRuleAction,
  RevudaAssetUserRuleBlockAction,
  RevudaAssetUserRuleFilterAction,
  RevudaBusinessModuleRuleAction,
  RevudaApplyDiscountModuleAction,
  RevudaApplyFreePlaybackAction,
  RevudaAssetRuleAction,
  RevudaAllowPlaybackAction,
  RevudaBlockPlaybackAction,
  RevudaApplyPlaybackAdapterAction,
  RevudaFilterAction,
  RevudaFilterAssetByWsqlAction,
  RevudaFilterFileByAudioCodecAction,
  RevudaFilterFileByAudioCodecInDiscoveryAction,
  RevudaFilterFileByAudioCodecInPlaybackAction,
  RevudaFilterFileByFileTypeIdAction,
  RevudaFilterFileByFileTypeIdInDiscoveryAction,
  RevudaFilterFileByFileTypeIdInPlaybackAction,
  RevudaFilterFileByFileTypeIdForAssetTypeAction,
  RevudaFilterFileByFileTypeIdForAssetTypeInDiscoveryAction,
  RevudaFilterFileByFileTypeIdForAssetTypeInPlaybackAction,
  RevudaFilterFileByLabelAction,
  RevudaFilterFileByLabelInDiscoveryAction,
  RevudaFilterFileByLabelInPlaybackAction,
  RevudaFilterFileByQualityAction,
  RevudaFilterFileByQualityInDiscoveryAction,
  RevudaFilterFileByQualityInPlaybackAction,
  RevudaFilterFileByStreamerTypeAction,
  RevudaFilterFileByStreamerTypeInDiscovery,
  RevudaFilterFileByStreamerTypeInPlayback,
  RevudaFilterFileByVideoCodecAction,
  RevudaFilterFileByVideoCodecInDiscoveryAction,
  RevudaFilterFileByVideoCodecInPlayback,
  RevudaTimeOffsetRuleAction,
  RevudaStartDateOffsetRuleAction,
  RevudaAssetLifeCycleTransitionAction,
  RevudaAssetLifeCycleBuisnessModuleTransitionAction,
  RevudaEndDateOffsetRuleAction,
  RevudaAssetLifeCycleTagTransitionAction,
  RevudaAccessControlBlockAction,
})
