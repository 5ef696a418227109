import { map, type Observable } from 'rxjs'
import { type RevudaAssetHistory, RevudaAssetHistoryFilter } from '../../../service-client/types/viewer'
import { getAssetHistoryListRecursively } from '../../catalogue/assets/getAssetHistory'
import { logFailure } from '../../foundation/client/logFailure'
import { MediaTypeId } from '../../foundation/dms/vocabulary'

/** The latest watch-history entry of these recordings, if there is one. */
export const getRecordHistory = (assetIds: readonly (number | string)[]): Observable<RevudaAssetHistory | undefined> =>
  getAssetHistoryListRecursively({
    filter: new RevudaAssetHistoryFilter({ assetIdIn: assetIds.join(','), typeIn: MediaTypeId.Record }),
  }).pipe(
    map(({ objects }) => objects[0]),
    logFailure(),
  )
