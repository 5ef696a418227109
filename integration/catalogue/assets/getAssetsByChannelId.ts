import {
  RevudaAssetOrderBy,
  RevudaChannelFilter,
  RevudaDynamicOrderBy,
  RevudaMetaTagOrderBy,
  RevudaSearchAssetFilter,
} from '../../../service-client/types/assets'
import { RevudaFilterPager } from '../../../service-client/types/common'
import { getAssetList } from './getAssetList'
import { DEFAULT_CHUNK_SIZE } from './getAssetsRecursively'
import { toGroupBy } from './toGroupBy'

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

/** One page of a collection, which the service calls a channel. */
export const getAssetsByChannelId = ({
  channelId,
  pageIndex = 1,
  pageSize = DEFAULT_CHUNK_SIZE,
  wSql,
  groupBy = '',
  orderBy = '',
  orderMeta = RevudaMetaTagOrderBy.metaAsc,
}: ChannelAssetsRequest) => {
  const search = { wSql, groupBy: toGroupBy(groupBy) }
  const filter = channelId
    ? new RevudaChannelFilter({ idEqual: channelId, ...search, ...toOrder(orderBy, orderMeta) })
    : new RevudaSearchAssetFilter(search)
  return getAssetList({ filter, pager: new RevudaFilterPager({ pageIndex, pageSize }) }, groupBy)
}
