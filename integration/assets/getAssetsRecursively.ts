import { forkJoin, map, type Observable, of, switchMap } from 'rxjs'
import {
  type RevudaAssetFilter,
  type RevudaAssetListResponse,
  type RevudaBaseResponseProfile,
  RevudaFilterPager,
} from '../../service-client'
import { AssetListAction } from '../../service-client/actions/asset'
import { zoneDecoratorFn } from '../client/debugNetwork'
import { revudaClient } from '../client/revudaClient'
import { getPageNumberArr } from '../utils/pages'
import { ASSET_ACCEPTED_TYPES, ASSET_GROUP_BY_RETRIEVED_PROPERTIES, groupProfile } from './assetProfiles'
import { getAssetList } from './getAssetList'

export const DEFAULT_CHUNK_SIZE = 25

export interface WholeListRequest {
  filter: RevudaAssetFilter
  chunkSize?: number
}

const requestAll = (
  { filter, chunkSize }: WholeListRequest,
  groupBy = '',
  trim = true,
  profile?: RevudaBaseResponseProfile,
): Observable<RevudaAssetListResponse> => {
  const pageSize = chunkSize || DEFAULT_CHUNK_SIZE
  const toPager = (pageIndex: number) => new RevudaFilterPager({ pageIndex, pageSize })
  const grouped = groupBy ? groupProfile(trim ? ASSET_GROUP_BY_RETRIEVED_PROPERTIES : undefined) : undefined
  const responseProfile = profile ?? grouped
  const firstPage = new AssetListAction({ filter, pager: toPager(1) }).setRequestOptions({
    acceptedTypes: ASSET_ACCEPTED_TYPES,
    ...(responseProfile && { responseProfile }),
  })
  return revudaClient()
    .request(firstPage)
    .pipe(
      switchMap(first => {
        const pages = getPageNumberArr(first.totalCount, pageSize, 2)
        if (pages.length === 0) return of(first)
        return forkJoin(pages.map(page => getAssetList({ filter, pager: toPager(page) }, '', false, profile))).pipe(
          map(others => Object.assign(first, { objects: [first, ...others].flatMap(({ objects }) => objects) })),
        )
      }),
    )
}

/**
 * The whole list: its first page, then all others at once. All or nothing: a page that fails fails the list.
 * Only the assets of the first page know the sizes of their groups, unless a profile asks for them.
 */
export const getAssetsRecursively = zoneDecoratorFn(() => 'startList', requestAll)
