import { map, type Observable } from 'rxjs'
import { type RevudaAssetHistory, RevudaAssetHistoryFilter } from '../../service-client/types/viewer'
import { getAssetHistoryListRecursively } from '../assets/getAssetHistory'
import { logFailure } from '../client/logFailure'
import { MediaTypeId } from '../dms/vocabulary'

/** How far the viewer has watched one of the recordings: the latest, if any. */
export const getRecordHistory = (assetIds: readonly (number | string)[]): Observable<RevudaAssetHistory | undefined> =>
  getAssetHistoryListRecursively({
    filter: new RevudaAssetHistoryFilter({ assetIdIn: assetIds.join(','), typeIn: MediaTypeId.Record }),
  }).pipe(
    map(({ objects }) => objects[0]),
    logFailure(),
  )
