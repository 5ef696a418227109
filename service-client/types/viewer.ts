import { a, b, e, n, o, ro, s } from '../core/properties'
import { RevudaObjectBase } from '../core/RevudaObjectBase'
import { register, type } from '../core/type'
import { RevudaFilter, RevudaListResponse, RevudaRelatedObjectFilter } from './common'

export class RevudaSlimAsset extends type(RevudaObjectBase, { id: s, type: e('RevudaAssetType') }) {}

export enum RevudaBookmarkActionType {
  bitrateChange = 'BITRATE_CHANGE',
  error = 'ERROR',
  finish = 'FINISH',
  firstPlay = 'FIRST_PLAY',
  fullScreen = 'FULL_SCREEN',
  fullScreenExit = 'FULL_SCREEN_EXIT',
  hit = 'HIT',
  load = 'LOAD',
  none = 'NONE',
  pause = 'PAUSE',
  play = 'PLAY',
  sendToFriend = 'SEND_TO_FRIEND',
  stop = 'STOP',
  swoosh = 'SWOOSH',
}
export class RevudaBookmarkPlayerData extends type(RevudaObjectBase, {
  action: e('RevudaBookmarkActionType'),
  averageBitrate: n,
  totalBitrate: n,
  currentBitrate: n,
  fileId: n,
}) {}

export enum RevudaPositionOwner {
  household = 'household',
  user = 'user',
}
/** `position` is in seconds from the start of the content. */
export class RevudaBookmark extends type(RevudaSlimAsset, {
  userId: ro(s),
  position: n,
  positionOwner: ro(e('RevudaPositionOwner')),
  finishedWatching: ro(b),
  playerData: o('RevudaBookmarkPlayerData'),
  programId: n,
  isReportingMode: b,
}) {}
export class RevudaBookmarkFilter extends type(RevudaFilter, { assetIdIn: s, assetTypeEqual: e('RevudaAssetType') }) {}
export class RevudaBookmarkListResponse extends type(RevudaListResponse, { objects: a('RevudaBookmark') }) {}

export enum RevudaBookmarkOrderBy {
  positionAsc = 'POSITION_ASC',
  positionDesc = 'POSITION_DESC',
}
export class RevudaBookmarkEvent extends type(RevudaObjectBase, {
  productType: e('RevudaTransactionType'),
  action: e('RevudaBookmarkActionType'),
}) {}

export class RevudaAssetHistory extends type(RevudaObjectBase, {
  assetId: ro(n),
  assetType: ro(e('RevudaAssetType')),
  position: ro(n),
  duration: ro(n),
  watchedDate: ro(n),
  finishedWatching: ro(b),
}) {}
export class RevudaAssetHistoryFilter extends type(RevudaFilter, {
  typeIn: s,
  assetIdIn: s,
  statusEqual: e('RevudaWatchStatus'),
  daysLessThanOrEqual: n,
  wSql: s,
}) {}
export class RevudaAssetHistoryListResponse extends type(RevudaListResponse, { objects: a('RevudaAssetHistory') }) {}

export enum RevudaWatchStatus {
  all = 'all',
  done = 'done',
  progress = 'progress',
}
export class RevudaAssetHistorySuppressFilter extends type(RevudaRelatedObjectFilter, {}) {}

/** A favourite has no id of its own: actions take the asset's id. */
export class RevudaFavorite extends type(RevudaObjectBase, { assetId: n, extraData: s, createDate: ro(n) }) {}
export class RevudaFavoriteFilter extends type(RevudaFilter, {
  mediaTypeEqual: n,
  mediaIdIn: s,
  udidEqualCurrent: b,
}) {}
export class RevudaFavoriteListResponse extends type(RevudaListResponse, { objects: a('RevudaFavorite') }) {}

/** The query field is `wsql` here and `wSql` on filters. */
export class RevudaPersonalList extends type(RevudaObjectBase, {
  id: ro(n),
  name: s,
  createDate: ro(n),
  wsql: s,
  partnerListType: n,
}) {}
export class RevudaPersonalListFilter extends type(RevudaFilter, { partnerListTypeIn: s }) {}
export class RevudaPersonalListListResponse extends type(RevudaListResponse, { objects: a('RevudaPersonalList') }) {}

export class RevudaFollowTvSeries extends type(RevudaObjectBase, { assetId: n }) {}
export class RevudaFollowTvSeriesFilter extends type(RevudaFilter, {}) {}
export class RevudaFollowTvSeriesListResponse extends type(RevudaListResponse, {
  objects: a('RevudaFollowTvSeries'),
}) {}

export class RevudaSearchHistory extends type(RevudaObjectBase, { id: ro(s) }) {}
export class RevudaSearchHistoryFilter extends type(RevudaFilter, {}) {}
export class RevudaSearchHistoryListResponse extends type(RevudaListResponse, { objects: a('RevudaSearchHistory') }) {}

export class RevudaPersonalFeed extends type(RevudaObjectBase, {}) {}
export class RevudaPersonalFeedFilter extends type(RevudaFilter, {}) {}
export class RevudaPersonalFeedListResponse extends type(RevudaListResponse, { objects: a('RevudaPersonalFeed') }) {}

export class RevudaUserInterestTopic extends type(RevudaObjectBase, {
  metaId: s,
  value: s,
  parentTopic: o('RevudaUserInterestTopic'),
}) {}

export class RevudaUserInterest extends type(RevudaObjectBase, { id: ro(s), topic: o('RevudaUserInterestTopic') }) {}
export class RevudaUserInterestListResponse extends type(RevudaListResponse, { objects: a('RevudaUserInterest') }) {}

export enum RevudaUserAssetsListType {}
export enum RevudaUserAssetsListItemType {}
export class RevudaUserAssetsListItem extends type(RevudaObjectBase, {
  assetId: s,
  listType: e('RevudaUserAssetsListType'),
  itemType: e('RevudaUserAssetsListItemType'),
}) {}

register({
  RevudaSlimAsset,
  RevudaBookmarkPlayerData,
  RevudaBookmark,
  RevudaBookmarkFilter,
  RevudaBookmarkListResponse,
  RevudaBookmarkEvent,
  RevudaAssetHistory,
  RevudaAssetHistoryFilter,
  RevudaAssetHistoryListResponse,
  RevudaAssetHistorySuppressFilter,
  RevudaFavorite,
  RevudaFavoriteFilter,
  RevudaFavoriteListResponse,
  RevudaPersonalList,
  RevudaPersonalListFilter,
  RevudaPersonalListListResponse,
  RevudaFollowTvSeries,
  RevudaFollowTvSeriesFilter,
  RevudaFollowTvSeriesListResponse,
  RevudaSearchHistory,
  RevudaSearchHistoryFilter,
  RevudaSearchHistoryListResponse,
  RevudaPersonalFeed,
  RevudaPersonalFeedFilter,
  RevudaPersonalFeedListResponse,
  RevudaUserInterestTopic,
  RevudaUserInterest,
  RevudaUserInterestListResponse,
  RevudaUserAssetsListItem,
})
