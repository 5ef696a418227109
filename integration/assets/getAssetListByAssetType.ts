import type { Observable } from 'rxjs'
import {
  type RevudaAssetFilter,
  type RevudaAssetListResponse,
  type RevudaAssetOrderBy,
  RevudaSearchAssetFilter,
} from '../../service-client/types/assets'
import { RevudaFilterPager } from '../../service-client/types/common'
import { addWsql } from '../wsql/addWsql'
import { quote } from '../wsql/quote'
import { getAssetList } from './getAssetList'
import { getAssetsRecursively } from './getAssetsRecursively'
import { toGroupBy } from './toGroupBy'

/** Without either, the whole list comes. */
export interface OptionalPage {
  pageIndex?: number
  pageSize?: number
}

/** One page of a filter, or everything that it finds. */
export const getPageOrAll = (
  filter: RevudaAssetFilter,
  { pageIndex, pageSize }: OptionalPage,
  groupBy?: string,
  trim?: boolean,
): Observable<RevudaAssetListResponse> =>
  pageIndex || pageSize
    ? getAssetList({ filter, pager: new RevudaFilterPager({ pageSize, pageIndex }) }, groupBy, trim)
    : getAssetsRecursively({ filter }, groupBy, trim)

interface AssetTypeQuery extends OptionalPage {
  /** The operator's number, or "epg". */
  assetType: number | string
  wSql?: string
  groupBy?: string
  orderBy?: RevudaAssetOrderBy | `${RevudaAssetOrderBy}`
}

/** What has been shown already. */
export const getAssetListByAssetType = ({ assetType, wSql, groupBy, orderBy, ...page }: AssetTypeQuery) => {
  const filter = new RevudaSearchAssetFilter({
    wSql: addWsql(wSql, `(and asset_type='${quote(assetType)}' start_date <'0' end_date < '0')`),
    groupBy: toGroupBy(groupBy),
    orderBy,
  })
  return getPageOrAll(filter, page, groupBy)
}
