import { o } from '../core/properties'
import { action } from '../core/RevudaRequest'

export class AssetStatisticsQueryAction extends action(
  'assetstatistics',
  'query',
  { query: o('RevudaAssetStatisticsQuery') },
  o('RevudaAssetStatisticsListResponse'),
) {}
