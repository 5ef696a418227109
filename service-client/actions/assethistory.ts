import { n, o, v } from '../core/properties'
import { action } from '../core/RevudaRequest'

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
