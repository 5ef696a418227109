import {
  RevudaAssetMetaOrTagGroupBy,
  RevudaAssetOrderBy,
  RevudaChannelFilter,
  RevudaDynamicOrderBy,
  RevudaFilterPager,
  RevudaMetaTagOrderBy,
  RevudaSearchAssetFilter,
} from '../../service-client'
import { getAssetList } from './getAssetList'
import { DEFAULT_CHUNK_SIZE } from './getAssetsRecursively'

interface ChannelAssetsRequest {
  /** A collection's id; without one the whole catalogue is searched, in the service's own order. */
  channelId?: number
  pageIndex?: number
  pageSize?: number
  wSql?: string
  groupBy?: string
  /** "name", or the name of a meta. */
  orderBy?: string
  orderMeta?: RevudaMetaTagOrderBy | `${RevudaMetaTagOrderBy}`
}

const toOrder = (orderBy: string, orderMeta: RevudaMetaTagOrderBy | `${RevudaMetaTagOrderBy}`) => {
  if (!orderBy) return {}
  if (orderBy.toLowerCase() === 'name') return { orderBy: RevudaAssetOrderBy.nameAsc }
  return { dynamicOrderBy: new RevudaDynamicOrderBy({ name: orderBy, orderBy: orderMeta }) }
}

export const getAssetsByChannelId = ({
  channelId,
  pageIndex = 1,
  pageSize = DEFAULT_CHUNK_SIZE,
  wSql,
  groupBy = '',
  orderBy = '',
  orderMeta = RevudaMetaTagOrderBy.metaAsc,
}: ChannelAssetsRequest) => {
  const search = { wSql, ...(groupBy && { groupBy: [new RevudaAssetMetaOrTagGroupBy({ value: groupBy })] }) }
  const filter = channelId
    ? new RevudaChannelFilter({ idEqual: channelId, ...search, ...toOrder(orderBy, orderMeta) })
    : new RevudaSearchAssetFilter(search)
  return getAssetList({ filter, pager: new RevudaFilterPager({ pageIndex, pageSize }) }, groupBy)
}
