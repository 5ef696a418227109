import { EMPTY, map, type Observable, of } from 'rxjs'
import {
  AssetListPersonalSelectionAction,
  AssetPersonalSelectionUpsertAction,
} from '../../../service-client/actions/asset'
import {
  type RevudaAssetType,
  RevudaPersonalAssetSelectionFilter,
  RevudaPersonalAssetSelectionOrderBy,
} from '../../../service-client/types/assets'
import { assetsToType, type NormalizedAsset } from '../../catalogue/assets/assetToType'
import { failureAsValue } from '../../foundation/client/failureAsValue'
import { revudaClient } from '../../foundation/client/revudaClient'

/** The assets that the viewer opened from search results, latest first. Emits a failure as its value instead of failing. */
export const getSearchHistoryList = (slotNumber?: number): Observable<NormalizedAsset[] | Error> => {
  if (!slotNumber) return of([])
  const filter = new RevudaPersonalAssetSelectionFilter({
    slotNumberEqual: slotNumber,
    orderBy: RevudaPersonalAssetSelectionOrderBy.assetSelectionDateDesc,
  })
  return revudaClient()
    .request(new AssetListPersonalSelectionAction({ filter }))
    .pipe(
      map(({ objects }) => assetsToType(objects)),
      failureAsValue(),
    )
}

/** Adds an asset to the front of the search history. Emits a failure as its value instead of failing. */
export const setSearchHistoryList = (
  assetId: number,
  assetType: RevudaAssetType | `${RevudaAssetType}`,
  slotNumber?: number,
): Observable<unknown> =>
  slotNumber
    ? revudaClient()
        .request(new AssetPersonalSelectionUpsertAction({ assetId, assetType, slotNumber }))
        .pipe(failureAsValue())
    : EMPTY
