/*
 * Describes assets, the filters and groupings used to search them, and the counts and statistics
 * about them. Media, live, program and recording assets build on one base class, and each level
 * adds its own property table to those above it. A search is a subclass of
 * RevudaBaseSearchAssetFilter, whose groupBy and dynamicOrderBy refer to further classes by name.
 * The final register call enters the classes under their names, and the enums are not part of it.
 * A base has to be declared above the classes that extend it.
 */
import { a, b, e, m, n, o, ro, s } from '../core/properties'
import { RevudaObjectBase } from '../core/RevudaObjectBase'
import { register, type } from '../core/type'
import { RevudaFilter, RevudaListResponse, RevudaRelatedObjectFilter } from './common'

export enum RevudaAssetType {
  epg = 'epg',
  media = 'media',
  recording = 'recording',
}
/**
 * Of these values just media also occurs in RevudaAssetType, so the two enums can't be cast into
 * each other: recording exists there, npvr here.
 */
export enum RevudaAssetReferenceType {
  epgExternal = 'epg_external',
  epgInternal = 'epg_internal',
  media = 'media',
  npvr = 'npvr',
}
/** Dates are seconds since 1970. `type` is the number of a media type of the operator's configuration. */
export class RevudaAsset extends type(RevudaObjectBase, {
  id: ro(n),
  type: n,
  name: ro(s),
  multilingualName: a('RevudaTranslationToken'),
  description: ro(s),
  multilingualDescription: a('RevudaTranslationToken'),
  images: ro(a('RevudaMediaImage')),
  mediaFiles: ro(a('RevudaMediaFile')),
  metas: m('RevudaValue'),
  tags: m('RevudaMultilingualStringValueArray'),
  relatedEntities: m('RevudaValue'),
  startDate: n,
  endDate: n,
  createDate: ro(n),
  updateDate: ro(n),
  externalId: s,
  indexStatus: ro(s),
}) {}
export class RevudaAssetListResponse extends type(RevudaListResponse, { objects: a('RevudaAsset') }) {}

export class RevudaMediaAsset extends type(RevudaAsset, {
  externalIds: s,
  entryId: s,
  deviceRuleId: n,
  geoBlockRuleId: n,
  status: b,
  inheritancePolicy: s,
}) {}
/** `catchUpBuffer` is in minutes. */
export class RevudaLiveAsset extends type(RevudaMediaAsset, { catchUpBuffer: n, enableTrickPlay: b }) {}
/**
 * enableTrickPlay is declared here as well as in RevudaLiveAsset, because the two are on separate
 * branches and their common base RevudaAsset has no such property.
 */
export class RevudaProgramAsset extends type(RevudaAsset, {
  epgChannelId: n,
  epgId: s,
  crid: s,
  linearAssetId: n,
  enableCdvr: b,
  enableCatchUp: b,
  enableStartOver: b,
  enableTrickPlay: b,
}) {}
/** `recordingId` is a numeric string; `viewableUntilDate` is in seconds since 1970. */
export class RevudaRecordingAsset extends type(RevudaProgramAsset, {
  recordingId: s,
  recordingType: e('RevudaRecordingType'),
  viewableUntilDate: n,
}) {}

/**
 * Has the same fields as RevudaLiveAsset, so its typeName is what sets it apart. Without its entry
 * in the register call below, a lookup would find the typeName of RevudaLiveAsset instead.
 */
export class RevudaLineupChannelAsset extends type(RevudaLiveAsset, {}) {}
export class RevudaLineupChannelAssetListResponse extends type(RevudaListResponse, {
  objects: a('RevudaLineupChannelAsset'),
}) {}

export class RevudaEpg extends type(RevudaObjectBase, {}) {}
export class RevudaEpgFilter extends type(RevudaFilter, { dateEqual: n, liveAssetIdEqual: n }) {}
export class RevudaEpgListResponse extends type(RevudaListResponse, { objects: a('RevudaEpg') }) {}

/** One counted value, or the whole reply of a count with its groups in `subs`. */
export class RevudaAssetCount extends type(RevudaObjectBase, { value: s, count: n, subs: a('RevudaAssetsCount') }) {}
export class RevudaAssetCountListResponse extends type(RevudaListResponse, {
  objects: a('RevudaAssetCount'),
  assetsCount: n,
}) {}

/**
 * Forms a cycle with RevudaAssetCount: objects names that class, and subs there names this one.
 * Both references are strings, so neither class has to exist when the other is declared.
 */
export class RevudaAssetsCount extends type(RevudaObjectBase, { field: s, objects: a('RevudaAssetCount') }) {}
export class RevudaAssetFilter extends type(RevudaFilter, {}) {}

export enum RevudaAssetOrderBy {
  nameAsc = 'NAME_ASC',
  startDateAsc = 'START_DATE_ASC',
  startDateDesc = 'START_DATE_DESC',
}
export enum RevudaGroupingOption {
  include = 'Include',
  omit = 'Omit',
}
/**
 * The plain, channel and personal list searches inherit these four properties, so a change here
 * reaches all of them.
 */
export class RevudaBaseSearchAssetFilter extends type(RevudaAssetFilter, {
  wSql: s,
  groupBy: a('RevudaAssetGroupBy'),
  groupingOptionEqual: e('RevudaGroupingOption'),
  dynamicOrderBy: o('RevudaDynamicOrderBy'),
}) {}
export class RevudaSearchAssetFilter extends type(RevudaBaseSearchAssetFilter, { typeIn: s }) {}
export class RevudaSearchAssetListFilter extends type(RevudaSearchAssetFilter, { excludeWatched: b }) {}
export class RevudaChannelFilter extends type(RevudaBaseSearchAssetFilter, { idEqual: n }) {}
export class RevudaPersonalListSearchFilter extends type(RevudaBaseSearchAssetFilter, { partnerListTypeIn: s }) {}

/**
 * The values are in lower case. RevudaRecordingAsset.recordingType names another enum,
 * RevudaRecordingType, so its values don't belong here.
 */
export enum RevudaScheduledRecordingAssetType {
  all = 'all',
  series = 'series',
  single = 'single',
}
export class RevudaScheduledRecordingProgramFilter extends type(RevudaAssetFilter, {
  recordingTypeEqual: e('RevudaScheduledRecordingAssetType'),
  seriesIdsIn: s,
}) {}

export enum RevudaPersonalAssetSelectionOrderBy {
  assetSelectionDateDesc = 'ASSET_SELECTION_DATE_DESC',
}
export class RevudaPersonalAssetSelectionFilter extends type(RevudaFilter, { slotNumberEqual: n }) {}
export class RevudaAggregationCountFilter extends type(RevudaRelatedObjectFilter, {}) {}
export class RevudaAssetImagePerRatioFilter extends type(RevudaRelatedObjectFilter, {}) {}

export enum RevudaMetaTagOrderBy {
  metaAsc = 'META_ASC',
  metaDesc = 'META_DESC',
}
export class RevudaDynamicOrderBy extends type(RevudaObjectBase, { name: s, orderBy: e('RevudaMetaTagOrderBy') }) {}
/**
 * The groupBy of a search names this base, which has no value of its own. Both subclasses add one
 * called value, once with s and once with RevudaGroupByField, so check the class before you
 * interpret it.
 */
export class RevudaAssetGroupBy extends type(RevudaObjectBase, {}) {}
export class RevudaAssetMetaOrTagGroupBy extends type(RevudaAssetGroupBy, { value: s }) {}

export enum RevudaGroupByField {
  crid = 'crid',
  linearMediaId = 'linear_media_id',
  mediaTypeId = 'media_type_id',
  suppressed = 'suppressed',
}
export class RevudaAssetFieldGroupBy extends type(RevudaAssetGroupBy, { value: e('RevudaGroupByField') }) {}

export enum RevudaGroupByOrder {
  countAsc = 'count_asc',
  countDesc = 'count_desc',
  defaultorder = 'defaultOrder',
  valueAsc = 'value_asc',
  valueDesc = 'value_desc',
}
export enum RevudaBundleType {
  collection = 'collection',
  subscription = 'subscription',
}
export class RevudaBuzzScore extends type(RevudaObjectBase, { normalizedAvgScore: n, updateDate: n, avgScore: n }) {}

export class RevudaAssetStatistics extends type(RevudaObjectBase, {
  assetId: n,
  likes: n,
  views: n,
  ratingCount: n,
  rating: n,
  buzzScore: o('RevudaBuzzScore'),
}) {}
export class RevudaAssetStatisticsListResponse extends type(RevudaListResponse, {
  objects: a('RevudaAssetStatistics'),
}) {}

export class RevudaAssetStatisticsQuery extends type(RevudaObjectBase, {}) {}

// Runs after the declarations because it reads each class. A new class has to be added to this
// list by hand, also when it adds no property to its base.
register({
  RevudaAsset,
  RevudaAssetListResponse,
  RevudaMediaAsset,
  RevudaLiveAsset,
  RevudaProgramAsset,
  RevudaRecordingAsset,
  RevudaLineupChannelAsset,
  RevudaLineupChannelAssetListResponse,
  RevudaEpg,
  RevudaEpgFilter,
  RevudaEpgListResponse,
  RevudaAssetCount,
  RevudaAssetCountListResponse,
  RevudaAssetsCount,
  RevudaAssetFilter,
  RevudaBaseSearchAssetFilter,
  RevudaSearchAssetFilter,
  RevudaSearchAssetListFilter,
  RevudaChannelFilter,
  RevudaPersonalListSearchFilter,
  RevudaScheduledRecordingProgramFilter,
  RevudaPersonalAssetSelectionFilter,
  RevudaAggregationCountFilter,
  RevudaAssetImagePerRatioFilter,
  RevudaDynamicOrderBy,
  RevudaAssetGroupBy,
  RevudaAssetMetaOrTagGroupBy,
  RevudaAssetFieldGroupBy,
  RevudaBuzzScore,
  RevudaAssetStatistics,
  RevudaAssetStatisticsListResponse,
  RevudaAssetStatisticsQuery,
})
