import { type RevudaAssetOrderBy, RevudaPersonalListSearchFilter } from '../../../service-client/types/assets'
import { RevudaFilterPager } from '../../../service-client/types/common'
import { getAssetList } from '../assets/getAssetList'
import { toGroupBy } from '../assets/toGroupBy'

export interface RecommendationQuery {
  pageIndex?: number
  pageSize?: number
  wSql?: string
  groupBy?: string
  /** Ids of the list types to use, joined by commas. */
  partnerListTypeIn?: number | string
  orderBy?: RevudaAssetOrderBy | `${RevudaAssetOrderBy}` | ''
}

/** Assets that match the queries stored in the viewer's personal lists. */
export const getRecommendationAssets = ({
  pageIndex,
  pageSize,
  wSql = '',
  groupBy = '',
  partnerListTypeIn,
  orderBy,
}: RecommendationQuery) => {
  const filter = new RevudaPersonalListSearchFilter({
    partnerListTypeIn: partnerListTypeIn === undefined ? undefined : String(partnerListTypeIn),
    wSql,
    groupBy: toGroupBy(groupBy),
    orderBy: orderBy || undefined,
  })
  return getAssetList({ filter, pager: new RevudaFilterPager({ pageIndex, pageSize }) }, groupBy)
}
