import { from, map, type Observable, of, switchMap } from 'rxjs'
import { RevudaLiveAsset, RevudaSearchAssetFilter } from '../../../service-client/types/assets'
import type { RevudaFilterPager } from '../../../service-client/types/common'
import { addWsql } from '../../foundation/wsql/addWsql'
import { quote } from '../../foundation/wsql/quote'
import { getLinearCacheList, setLinearCache } from '../caches/linearCache'
import type { NormalizedLinear } from './assetToLinear'
import { assetsToType, assetToType, type NormalizedAsset } from './assetToType'
import { getAssetList } from './getAssetList'
import { getAssetsByIdList } from './getAssetsByIdList'
import { toGroupBy } from './toGroupBy'

/** Channels by id, bypassing the cache. */
export const getLinearById = (ids: readonly number[]): Observable<NormalizedAsset[]> =>
  getAssetsByIdList(ids).pipe(map(({ objects }) => assetsToType(objects)))

/**
 * Records by id: cached channels first, then the remaining assets from the service. The pager applies
 * only to the latter.
 */
export const getMediaAssetsByIdList = (
  ids: readonly number[],
  wSql?: string,
  pager?: RevudaFilterPager,
  groupBy?: string,
  isGroupedGrid?: boolean,
): Observable<NormalizedAsset[]> => {
  if (ids.length === 0) return of([])
  return from(getLinearCacheList(ids.map(id => ({ id })))).pipe(
    switchMap(known => {
      const knownIds = new Set(known.map(({ id }) => id))
      const missing = ids.filter(id => !knownIds.has(id))
      if (missing.length === 0) return of<NormalizedAsset[]>(known)
      const filter = new RevudaSearchAssetFilter({
        wSql: addWsql(wSql, `media_id:'${missing.map(quote).join(',')}'`),
        groupBy: toGroupBy(groupBy),
      })
      return getAssetList({ filter, pager }).pipe(
        map(({ objects }) => {
          const loaded = objects.flatMap(asset => {
            const record = assetToType(asset, { isGroupedGrid })
            if (record && asset instanceof RevudaLiveAsset) setLinearCache(record, record as NormalizedLinear)
            return record ?? []
          })
          return [...known, ...loaded]
        }),
      )
    }),
  )
}
