import { identity, map, type Observable } from 'rxjs'
import { assetsToType, type NormalizedAsset } from '../../catalogue/assets/assetToType'
import { getAssetsByChannelId } from '../../catalogue/assets/getAssetsByChannelId'
import { emptyPageOnFailure, type RailPage } from '../../catalogue/assets/RailPage'

interface CollectionRailQuery {
  channelId?: number
  pageIndex?: number
  pageSize?: number
  wSql?: string
  groupBy?: string
  orderBy?: string
  /** Passes failures on to the caller. */
  handleError?: boolean
  isGroupedGrid?: boolean
}

/** One page of a collection. Unless the caller handles errors, a failure gives an empty page. */
export const getCollectionRailV2 = ({
  channelId,
  pageIndex = 1,
  pageSize = 10,
  wSql = '',
  groupBy = '',
  orderBy = '',
  handleError,
  isGroupedGrid = false,
}: CollectionRailQuery): Observable<RailPage<NormalizedAsset>> =>
  getAssetsByChannelId({ channelId, pageIndex, pageSize, wSql, groupBy, orderBy }).pipe(
    map(({ totalCount = 0, objects }) => ({ totalCount, items: assetsToType(objects, { isGroupedGrid }) })),
    handleError ? identity : emptyPageOnFailure(),
  )
