import { a, b, e, m, n, o, ro, s } from '../core/properties'
import { RevudaObjectBase } from '../core/RevudaObjectBase'
import { register, type } from '../core/type'
import { RevudaFilter, RevudaListResponse } from './common'

export class RevudaBaseChannel extends type(RevudaObjectBase, { id: ro(n) }) {}

export enum RevudaChannelOrderBy {
  createDateAsc = 'CREATE_DATE_ASC',
  createDateDesc = 'CREATE_DATE_DESC',
  likesDesc = 'LIKES_DESC',
  nameAsc = 'NAME_ASC',
  nameDesc = 'NAME_DESC',
  orderNum = 'ORDER_NUM',
  ratingsDesc = 'RATINGS_DESC',
  relevancyDesc = 'RELEVANCY_DESC',
  startDateAsc = 'START_DATE_ASC',
  startDateDesc = 'START_DATE_DESC',
  viewsDesc = 'VIEWS_DESC',
  votesDesc = 'VOTES_DESC',
}
export class RevudaChannelOrder extends type(RevudaObjectBase, {
  dynamicOrderBy: o('RevudaDynamicOrderBy'),
  orderBy: e('RevudaChannelOrderBy'),
  period: n,
}) {}

export class RevudaChannel extends type(RevudaBaseChannel, {
  name: ro(s),
  multilingualName: a('RevudaTranslationToken'),
  oldName: s,
  systemName: s,
  description: ro(s),
  multilingualDescription: a('RevudaTranslationToken'),
  oldDescription: s,
  isActive: b,
  orderBy: o('RevudaChannelOrder'),
  createDate: ro(n),
  updateDate: ro(n),
  supportSegmentBasedOrdering: b,
  assetUserRuleId: n,
  metaData: m('RevudaStringValue'),
  virtualAssetId: ro(n),
}) {}
export class RevudaChannelsBaseFilter extends type(RevudaFilter, {}) {}
export class RevudaChannelSearchByWsqlFilter extends type(RevudaChannelsBaseFilter, {
  wSql: s,
  channelStructEqual: e('RevudaChannelStruct'),
}) {}
export class RevudaChannelListResponse extends type(RevudaListResponse, { objects: a('RevudaChannel') }) {}

export enum RevudaManualCollectionAssetType {
  epg = 'epg',
  media = 'media',
}
export class RevudaManualCollectionAsset extends type(RevudaObjectBase, {
  id: s,
  type: e('RevudaManualCollectionAssetType'),
}) {}
export class RevudaManualChannel extends type(RevudaChannel, {
  mediaIds: s,
  assets: a('RevudaManualCollectionAsset'),
}) {}

export enum RevudaChannelStruct {
  dynamic = 'Dynamic',
  manual = 'Manual',
}
export class RevudaExternalChannelProfile extends type(RevudaObjectBase, {
  id: ro(n),
  name: s,
  isActive: b,
  externalIdentifier: s,
  filterExpression: s,
  recommendationEngineId: n,
  assetUserRuleId: n,
  metaData: m('RevudaStringValue'),
}) {}
export class RevudaExternalChannelProfileFilter extends type(RevudaFilter, {}) {}
export class RevudaExternalChannelProfileByIdInFilter extends type(RevudaExternalChannelProfileFilter, { idIn: s }) {}
export class RevudaExternalChannelProfileListResponse extends type(RevudaListResponse, {
  objects: a('RevudaExternalChannelProfile'),
}) {}

export class RevudaRegion extends type(RevudaObjectBase, { id: ro(n) }) {}
export class RevudaBaseRegionFilter extends type(RevudaFilter, {}) {}
export class RevudaDefaultRegionFilter extends type(RevudaBaseRegionFilter, {}) {}
export class RevudaRegionListResponse extends type(RevudaListResponse, { objects: a('RevudaRegion') }) {}

export class RevudaRegionChannelNumber extends type(RevudaObjectBase, { regionId: n, channelNumber: n }) {}

register({
  RevudaBaseChannel,
  RevudaChannelOrder,
  RevudaChannel,
  RevudaChannelsBaseFilter,
  RevudaChannelSearchByWsqlFilter,
  RevudaChannelListResponse,
  RevudaManualCollectionAsset,
  RevudaManualChannel,
  RevudaExternalChannelProfile,
  RevudaExternalChannelProfileFilter,
  RevudaExternalChannelProfileByIdInFilter,
  RevudaExternalChannelProfileListResponse,
  RevudaRegion,
  RevudaBaseRegionFilter,
  RevudaDefaultRegionFilter,
  RevudaRegionListResponse,
  RevudaRegionChannelNumber,
})
