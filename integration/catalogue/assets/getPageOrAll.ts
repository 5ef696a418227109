import type { Observable } from 'rxjs'
import type { RevudaAssetFilter, RevudaAssetListResponse } from '../../../service-client/types/assets'
import { RevudaFilterPager } from '../../../service-client/types/common'
import { getAssetList } from './getAssetList'
import { getAssetsRecursively } from './getAssetsRecursively'

interface OptionalPage {
  pageIndex?: number
  pageSize?: number
}

/** One page of a filter's results or, when no page is given, all of them. */
export const getPageOrAll = (
  filter: RevudaAssetFilter,
  { pageIndex, pageSize }: OptionalPage,
  groupBy?: string,
  trim?: boolean,
): Observable<RevudaAssetListResponse> =>
  pageIndex || pageSize
    ? getAssetList({ filter, pager: new RevudaFilterPager({ pageSize, pageIndex }) }, groupBy, trim)
    : getAssetsRecursively({ filter }, groupBy, trim)
