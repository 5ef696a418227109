import { map, type Observable } from 'rxjs'
import { type RevudaAsset, RevudaAssetOrderBy, RevudaSearchAssetFilter } from '../../../service-client/types/assets'
import { assetToProgram, type NormalizedProgram } from '../../catalogue/assets/assetToProgram'
import { getAssetsRecursively } from '../../catalogue/assets/getAssetsRecursively'
import { PERFORMANCE_FEATURE } from '../../foundation/flags/features'
import type { EpgRequest } from './EpgRequest'

/** Without a type or its times a programme has no place in a day; the guide shows a gap there. */
const canBeShown = ({ type, startDate = Number.NaN, endDate = Number.NaN }: RevudaAsset) =>
  Number.isFinite(type) && startDate <= endDate

/** The programmes of a query that overlap the window, bounds included. */
export const loadPrograms = (
  wSql: string,
  { startTime, endTime }: Pick<EpgRequest, 'startTime' | 'endTime'>,
  chunkSize: number = PERFORMANCE_FEATURE.PERFORMANCE_CHUNK_SIZE_EPG_PROGRAM,
): Observable<NormalizedProgram[]> =>
  getAssetsRecursively({
    filter: new RevudaSearchAssetFilter({ wSql, orderBy: RevudaAssetOrderBy.startDateAsc }),
    chunkSize,
  }).pipe(
    map(({ objects }) =>
      objects
        .filter(canBeShown)
        .filter(({ startDate = 0, endDate = 0 }) => startDate * 1000 <= endTime && endDate * 1000 >= startTime)
        .map(asset => assetToProgram(asset)),
    ),
  )
