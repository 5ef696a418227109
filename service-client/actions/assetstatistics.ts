/*
 * Declares the one request of the `assetstatistics` service, a query answered with a list.
 */
import { action } from '../core/action'
import { o } from '../core/properties'

export class AssetStatisticsQueryAction extends action(
  'assetstatistics',
  'query',
  { query: o('RevudaAssetStatisticsQuery') },
  o('RevudaAssetStatisticsListResponse'),
) {}
