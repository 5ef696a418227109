import type { Observable } from 'rxjs'
import { AssetListAction } from '../../service-client/actions/asset'
import type { RevudaAsset, RevudaAssetFilter, RevudaAssetListResponse } from '../../service-client/types/assets'
import { RevudaFilterPager } from '../../service-client/types/common'
import type { RevudaBaseResponseProfile } from '../../service-client/types/requests'
import { zoneDecoratorFn } from '../client/debugNetwork'
import { joinPages } from '../client/joinPages'
import { revudaClient } from '../client/revudaClient'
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
  return joinPages<RevudaAsset, RevudaAssetListResponse>(revudaClient().request(firstPage), pageSize, page =>
    getAssetList({ filter, pager: toPager(page) }, '', false, profile),
  )
}

/**
 * The whole list, all or nothing. Only the assets of its first page know the sizes of their groups, unless a profile
 * asks for them.
 */
export const getAssetsRecursively = zoneDecoratorFn(() => 'startList', requestAll)
