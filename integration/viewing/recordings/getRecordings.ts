import { forkJoin, map, type Observable } from 'rxjs'
import { RecordingGetAction, RecordingListAction } from '../../../service-client/actions/recording'
import { SeriesRecordingListAction } from '../../../service-client/actions/seriesrecording'
import { RevudaFilterPager } from '../../../service-client/types/common'
import {
  RevudaRecordingFilter,
  type RevudaRecordingListResponse,
  RevudaSeriesRecordingFilter,
} from '../../../service-client/types/recordings'
import type { NormalizedRecord, NormalizedSeriesRecord } from '../../catalogue/assets/recordings'
import { failureAsValue } from '../../foundation/client/failureAsValue'
import { joinPages } from '../../foundation/client/joinPages'
import { logFailure } from '../../foundation/client/logFailure'
import { revudaClient } from '../../foundation/client/revudaClient'
import { normalizingRecord } from './assetToRecord'
import { normalizingSeriesRecord } from './normalizingSeriesRecord'

export interface RecordingQuery {
  /** States, joined by commas. */
  statusIn?: string
  wSql?: string
  externalRecordingIdIn?: string
}

/** All pages of the matching recordings. Fails when any page fails. */
export const getRecordingsRecursively = (
  filter: RecordingQuery,
  pageSize: number,
): Observable<RevudaRecordingListResponse> => {
  const requestPage = (pageIndex: number) =>
    revudaClient().request(
      new RecordingListAction({
        filter: new RevudaRecordingFilter(filter),
        pager: new RevudaFilterPager({ pageSize, pageIndex }),
      }),
    )
  return joinPages(requestPage(1), pageSize, requestPage)
}

/** The series that are being recorded. */
export const getSeriesRecordingList = () =>
  revudaClient()
    .request(new SeriesRecordingListAction({ filter: new RevudaSeriesRecordingFilter() }))
    .pipe(logFailure())

export interface RecordLists {
  series: NormalizedSeriesRecord[]
  singles: NormalizedRecord[]
}

export const getSingleAndSeriesRecordListV2 = (filter: RecordingQuery, pageSize: number): Observable<RecordLists> =>
  forkJoin([getSeriesRecordingList(), getRecordingsRecursively(filter, pageSize)]).pipe(
    map(([series, singles]) => ({
      series: series.objects.map(normalizingSeriesRecord),
      singles: singles.objects.map(normalizingRecord),
    })),
  )

/** Emits a failure as an `Error` value. */
export const getRecordingById = (id: number): Observable<NormalizedRecord | Error> =>
  revudaClient().request(new RecordingGetAction({ id })).pipe(map(normalizingRecord), failureAsValue())
