import { map, type Observable } from 'rxjs'
import { type RevudaAssetListResponse, RevudaSearchAssetFilter } from '../../../service-client/types/assets'
import { RevudaFilterPager } from '../../../service-client/types/common'
import type { RevudaBaseResponseProfile } from '../../../service-client/types/requests'
import { quote } from '../../foundation/wsql/quote'
import { idsProfile } from './assetProfiles'
import { assetsToType, type NormalizedAsset } from './assetToType'
import { getAssetList } from './getAssetList'
import { DEFAULT_CHUNK_SIZE } from './getAssetsRecursively'

type SearchFields = ConstructorParameters<typeof RevudaSearchAssetFilter>[0]
type PagerFields = ConstructorParameters<typeof RevudaFilterPager>[0]

/** One page of a search. */
export const getAssetsByFilter = (
  filter: SearchFields,
  pager?: PagerFields,
  responseProfile?: RevudaBaseResponseProfile,
): Observable<RevudaAssetListResponse> =>
  getAssetList(
    { filter: new RevudaSearchAssetFilter(filter), pager: new RevudaFilterPager(pager) },
    '',
    false,
    responseProfile,
  )

/** The first page of the assets with this media type number. */
export const getAssetsByMediaType = (
  assetType: number | string,
  pageSize = DEFAULT_CHUNK_SIZE,
): Observable<NormalizedAsset[]> =>
  getAssetsByFilter({ wSql: `(and asset_type='${quote(assetType)}')` }, { pageSize, pageIndex: 1 }).pipe(
    map(({ objects }) => assetsToType(objects)),
  )

/** The asset ids on the first page of a search. */
export const getAssetsIdBySearchFilter = (wSql: string, pageSize = DEFAULT_CHUNK_SIZE): Observable<number[]> =>
  getAssetsByFilter({ wSql }, { pageSize, pageIndex: 1 }, idsProfile()).pipe(
    map(({ objects }) => objects.map(({ id }) => id as number)),
  )
