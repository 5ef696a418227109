import type { Observable } from 'rxjs'
import { AssetListAction } from '../../../service-client/actions/asset'
import type { RevudaAssetFilter, RevudaAssetListResponse } from '../../../service-client/types/assets'
import { RevudaFilterPager } from '../../../service-client/types/common'
import type { RevudaBaseResponseProfile } from '../../../service-client/types/requests'
import { zoneDecoratorFn } from '../../foundation/client/debugNetwork'
import { joinPages } from '../../foundation/client/joinPages'
import { revudaClient } from '../../foundation/client/revudaClient'
import { ASSET_ACCEPTED_TYPES, groupProfile } from './assetProfiles'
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
  const firstPage = new AssetListAction({ filter, pager: toPager(1) }).setRequestOptions({
    acceptedTypes: ASSET_ACCEPTED_TYPES,
    responseProfile: profile ?? (groupBy ? groupProfile(trim) : undefined),
  })
  return joinPages(revudaClient().request(firstPage), pageSize, page =>
    getAssetList({ filter, pager: toPager(page) }, '', false, profile),
  )
}

/**
 * Loads all pages, and fails if any page fails. Only the assets of the first page carry group sizes, unless a profile
 * asks for them.
 */
export const getAssetsRecursively = zoneDecoratorFn(() => 'startList', requestAll)
