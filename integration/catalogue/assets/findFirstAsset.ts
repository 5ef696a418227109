import { map, type Observable } from 'rxjs'
import { RevudaSearchAssetFilter } from '../../../service-client/types/assets'
import { RevudaFilterPager } from '../../../service-client/types/common'
import { assetToType, type NormalizedAsset } from './assetToType'
import { getAssetList } from './getAssetList'

/** The first match of a query as a record, or undefined. */
export const findFirstAsset = (wSql: string): Observable<NormalizedAsset | undefined> =>
  getAssetList({
    filter: new RevudaSearchAssetFilter({ wSql }),
    pager: new RevudaFilterPager({ pageIndex: 1, pageSize: 1 }),
  }).pipe(map(({ objects: [asset] }) => asset && assetToType(asset)))
