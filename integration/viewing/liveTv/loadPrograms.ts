import { map, type Observable } from 'rxjs'
import { RevudaAssetOrderBy, RevudaSearchAssetFilter } from '../../../service-client/types/assets'
import { assetToProgram, type NormalizedProgram } from '../../catalogue/assets/assetToProgram'
import { getAssetsRecursively } from '../../catalogue/assets/getAssetsRecursively'
import { PERFORMANCE_FEATURE } from '../../foundation/flags/features'
import type { EpgRequest } from './EpgRequest'

/** The programmes that a query finds, as far as they start or end within the window. */
export const loadPrograms = (
  wSql: string,
  { startTime, endTime }: Pick<EpgRequest, 'startTime' | 'endTime'>,
): Observable<NormalizedProgram[]> => {
  const isWithin = (seconds = 0) => seconds * 1000 >= startTime && seconds * 1000 <= endTime
  return getAssetsRecursively({
    filter: new RevudaSearchAssetFilter({ wSql, orderBy: RevudaAssetOrderBy.startDateAsc }),
    chunkSize: PERFORMANCE_FEATURE.PERFORMANCE_CHUNK_SIZE_EPG_PROGRAM,
  }).pipe(
    map(({ objects }) =>
      objects
        .filter(({ startDate, endDate }) => isWithin(startDate) || isWithin(endDate))
        .map(asset => assetToProgram(asset)),
    ),
  )
}
