import { type Observable, of } from 'rxjs'
import { RevudaAssetListResponse, RevudaSearchAssetFilter } from '../../../service-client/types/assets'
import { addWsql } from '../../foundation/wsql/addWsql'
import { matchEach } from '../../foundation/wsql/matchEach'
import { getAssetList } from './getAssetList'
import { getAssetsRecursively } from './getAssetsRecursively'
import { toGroupBy } from './toGroupBy'

/** In the service's order, and limited to its default page size. */
export const getAssetsByIdList = (ids: readonly number[], wSql?: string): Observable<RevudaAssetListResponse> => {
  if (ids.length === 0) return of(new RevudaAssetListResponse({ totalCount: 0 }))
  const filter = new RevudaSearchAssetFilter({ wSql: addWsql(wSql, `(or ${matchEach('media_id=', ids)} )`) })
  return getAssetList({ filter })
}

export const getAssetListByEpgIds = (ids: readonly (number | string)[], wSql?: string, groupBy?: string) => {
  // The list goes into the query unquoted, so only numeric ids are allowed.
  const list = ids.map(id => String(id).replace(/[^\w-]/g, '')).join(',')
  const filter = new RevudaSearchAssetFilter({
    wSql: addWsql(wSql, `(and epg_id: ${list})`),
    groupBy: toGroupBy(groupBy),
  })
  return getAssetsRecursively({ filter }, groupBy)
}
