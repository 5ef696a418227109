/*
 * Loads single and series recordings and normalises them for display in lists. The request for one
 * page is the building block: it is sent once for a quick start, or repeated through `joinPages`
 * until the list is complete. Either variant can be paired with the series list, so the result has
 * the same shape however much was loaded. Paired requests fail together, whereas the lookup by id
 * turns its failure into a value.
 */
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

/**
 * Pages count from 1, so a call without `pageIndex` gets the first one. `getRecordingsRecursively`
 * relies on that for its opening request and passes numbers for the others.
 */
const getRecordingsPage = (filter: RecordingQuery, pageSize: number, pageIndex = 1) =>
  revudaClient().request(
    new RecordingListAction({
      filter: new RevudaRecordingFilter(filter),
      pager: new RevudaFilterPager({ pageSize, pageIndex }),
    }),
  )

/** All pages of the matching recordings. Fails when any page fails. */
export const getRecordingsRecursively = (
  filter: RecordingQuery,
  pageSize: number,
): Observable<RevudaRecordingListResponse> =>
  joinPages(getRecordingsPage(filter, pageSize), pageSize, page => getRecordingsPage(filter, pageSize, page))

/** The series that are being recorded. */
export const getSeriesRecordingList = () =>
  revudaClient()
    .request(new SeriesRecordingListAction({ filter: new RevudaSeriesRecordingFilter() }))
    .pipe(logFailure())

export interface RecordLists {
  /**
   * Not narrowed by the query, which applies to the single recordings only.
   */
  series: NormalizedSeriesRecord[]
  singles: NormalizedRecord[]
  /** Of the single recordings, on all pages. */
  totalCount: number
}

/**
 * `forkJoin` emits once, when both lists have completed, and fails if either does. Without a total
 * from the service, the number of loaded recordings takes its place: 5 loaded out of 12 give 12 if
 * the total is sent, otherwise 5.
 */
const joinLists = (singles: Observable<RevudaRecordingListResponse>) =>
  forkJoin([getSeriesRecordingList(), singles]).pipe(
    map(([series, { objects, totalCount = objects.length }]) => ({
      series: series.objects.map(normalizingSeriesRecord),
      singles: objects.map(normalizingRecord),
      totalCount,
    })),
  )

export const getSingleAndSeriesRecordListV2 = (filter: RecordingQuery, pageSize: number): Observable<RecordLists> =>
  joinLists(getRecordingsRecursively(filter, pageSize))

/** Only the first page of the single recordings. */
export const getBeginningOfRecordLists = (filter: RecordingQuery, pageSize: number): Observable<RecordLists> =>
  joinLists(getRecordingsPage(filter, pageSize))

/** Emits a failure as an `Error` value. */
export const getRecordingById = (id: number): Observable<NormalizedRecord | Error> =>
  revudaClient().request(new RecordingGetAction({ id })).pipe(map(normalizingRecord), failureAsValue())
