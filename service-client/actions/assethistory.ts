/*
 * Declares the requests that list and clean the viewing history and find the next episode.
 */
import { action } from '../core/action'
import { n, o, v } from '../core/properties'

/**
 * Takes the same type of filter as the list request, but no pager.
 */
export class AssetHistoryCleanAction extends action(
  'assethistory',
  'clean',
  { filter: o('RevudaAssetHistoryFilter') },
  v,
) {}
export class AssetHistoryGetNextEpisodeAction extends action(
  'assethistory',
  'getNextEpisode',
  { assetId: n },
  o('RevudaAssetHistory'),
) {}
export class AssetHistoryListAction extends action(
  'assethistory',
  'list',
  { filter: o('RevudaAssetHistoryFilter'), pager: o('RevudaFilterPager') },
  o('RevudaAssetHistoryListResponse'),
) {}
