import { from, map, type Observable, of, switchMap } from 'rxjs'
import { type RevudaAssetListResponse, RevudaChannelFilter } from '../../../service-client/types/assets'
import { addWsql } from '../../foundation/wsql/addWsql'
import { channelsCache, getChannelCache, setChannelCache } from '../caches/channelCache'
import { idsProfile } from './assetProfiles'
import { getAssetsRecursively } from './getAssetsRecursively'
import { mediaTypeNumber } from './mediaTypeNumber'
import { toGroupBy } from './toGroupBy'

/** For lists of channels. An operator has hundreds, and the service takes them in one page. */
export const CHANNELS_PAGE_SIZE = 500

const onlyLinears = (wSql?: string) => {
  const type = mediaTypeNumber('Linear')
  return type ? addWsql(wSql, `(and asset_type=${type})`) : wSql
}

/** All television channels of a collection; the assets carry only their ids. */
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
      return getAssetsRecursively({ filter, chunkSize: CHANNELS_PAGE_SIZE }, groupBy, true, idsProfile()).pipe(
        // A change of viewer replaces the cache; the previous viewer's reply must not go into the new one.
        map(list => (cache === channelsCache ? setChannelCache(query, list) : list)),
      )
    }),
  )
}
