import { from, map, type Observable, of, switchMap } from 'rxjs'
import { type RevudaAssetListResponse, RevudaChannelFilter } from '../../../service-client/types/assets'
import { addWsql } from '../../foundation/wsql/addWsql'
import { channelsCache, getChannelCache, setChannelCache } from '../caches/channelCache'
import { idsProfile } from './assetProfiles'
import { getAssetsRecursively } from './getAssetsRecursively'
import { mediaTypeNumber } from './mediaTypeNumber'
import { toGroupBy } from './toGroupBy'

const onlyLinears = (wSql?: string) => {
  const type = mediaTypeNumber('Linear')
  return type ? addWsql(wSql, `(and asset_type=${type})`) : wSql
}

/** The television channels of a collection, all of them but only their ids. */
export const getTvChannels = (channelId?: number, wSql?: string, groupBy = ''): Observable<RevudaAssetListResponse> => {
  const query = { channelId, wSql, groupBy }
  return from(getChannelCache(query)).pipe(
    switchMap(known => {
      if (known) return of(known)
      const cache = channelsCache
      const filter = new RevudaChannelFilter({
        idEqual: channelId,
        wSql: onlyLinears(wSql),
        groupBy: toGroupBy(groupBy),
      })
      return getAssetsRecursively({ filter }, groupBy, true, idsProfile()).pipe(
        // The cache is cleared when the viewer changes, whose channels can be others.
        map(list => (cache === channelsCache ? setChannelCache(query, list) : list)),
      )
    }),
  )
}
