import { catchError, defaultIfEmpty, EMPTY, forkJoin, map, type Observable, toArray } from 'rxjs'
import { getNow } from '../../../service-client/core/serviceTime'
import { RevudaAssetOrderBy } from '../../../service-client/types/assets'
import type { NormalizedProgram } from '../../catalogue/assets/assetToProgram'
import { getAssetsByFilter } from '../../catalogue/assets/getAssetsByFilter'
import { mediaTypeNumber } from '../../catalogue/assets/mediaTypeNumber'
import { MediaType } from '../../foundation/dms/vocabulary'
import { epgArgsToWsqlProgramLeft, epgArgsToWsqlProgramRight } from './epgQueries'

/** The end of a gap that no programme follows, in milliseconds since 1970. */
const FAR_FUTURE = 1_000_000_000_000_000

/** A filler programme for a gap in the guide. */
export const getNotFoundProgramType = (
  linearAssetId: number,
  startDate: number,
  endDate: number,
): NormalizedProgram => ({
  adult: false,
  description: 'Not found',
  duration: 0,
  enableCatchUp: false,
  enableCdvr: false,
  enableStartOver: false,
  enableTrickPlay: false,
  endDate,
  epgId: '',
  linearAssetId,
  mediaType: MediaType.Program,
  metas: {},
  notFound: true,
  id: endDate + linearAssetId * 10_000,
  images: {},
  isNotFound: true,
  isPopular: false,
  parentalRating: 0,
  recordable: false,
  startDate,
  tags: {},
  title: 'notFoundProgram',
  type: Number(mediaTypeNumber(MediaType.Program)),
  externalId: '',
  mosaicInfo: { isMosaicEvent: '0' },
  isGroupedSeries: false,
})

const findOne = (wSql: string, orderBy: RevudaAssetOrderBy) =>
  getAssetsByFilter({ wSql, orderBy }, { pageIndex: 1, pageSize: 1 }).pipe(map(({ objects }) => objects[0]))

/** The gap around a moment in which a channel has no programme. A failure ends the stream without a value. */
export const findNotFoundForLinearId = (linearId: number, moment = getNow()): Observable<NormalizedProgram> =>
  forkJoin([
    findOne(epgArgsToWsqlProgramLeft(moment, linearId), RevudaAssetOrderBy.startDateDesc),
    findOne(epgArgsToWsqlProgramRight(moment, linearId), RevudaAssetOrderBy.startDateAsc),
  ]).pipe(
    map(([before, after]) =>
      getNotFoundProgramType(
        linearId,
        (before?.endDate ?? 0) * 1000,
        after?.startDate ? after.startDate * 1000 : FAR_FUTURE,
      ),
    ),
    // The asset query has logged the failure.
    catchError(() => EMPTY),
  )

/** In the order of the ids, without the channels whose lookup fails. */
export const findNotFoundForLinearIdList = (
  linearIds: readonly number[],
  moment = getNow(),
): Observable<NormalizedProgram[]> =>
  forkJoin(linearIds.map(id => findNotFoundForLinearId(id, moment).pipe(toArray()))).pipe(
    map(gaps => gaps.flat()),
    // For a join of nothing, which ends without a value.
    defaultIfEmpty([]),
  )
