/*
 * Asks the service to record one programme or a whole series and hands its answer on as an
 * observable. For one programme, the second call only maps the result of the first to a normalised
 * record. A series takes two requests in a row, because its recorded episodes are looked up by the
 * series id found in the first answer.
 */
import { map, type Observable, switchMap } from 'rxjs'
import { RecordingAddAction } from '../../../service-client/actions/recording'
import { SeriesRecordingAddAction } from '../../../service-client/actions/seriesrecording'
import { RevudaRecording, RevudaRecordingStatus, RevudaSeriesRecording } from '../../../service-client/types/recordings'
import type { NormalizedRecord } from '../../catalogue/assets/recordings'
import { logFailure } from '../../foundation/client/logFailure'
import { revudaClient } from '../../foundation/client/revudaClient'
import { quote } from '../../foundation/wsql/quote'
import { normalizingRecord } from './assetToRecord'
import { getRecordingsRecursively } from './getRecordings'

/** `assetId` is the programme's id. */
type RecordingFields = Pick<RevudaRecording, 'assetId'> & Partial<Pick<RevudaRecording, 'type' | 'status'>>
type SeriesRecordingFields = Partial<Pick<RevudaSeriesRecording, 'type' | 'epgId' | 'seriesId'>>

/** Gives the service's own recording object. */
export const addRecording = (recording: RecordingFields) =>
  revudaClient()
    .request(new RecordingAddAction({ recording: new RevudaRecording(recording) }))
    .pipe(logFailure())

/** Gives the normalised record. */
export const addRecordingV2 = (recording: RecordingFields): Observable<NormalizedRecord> =>
  addRecording(recording).pipe(map(normalizingRecord))

export interface AddedSeriesRecording {
  series: RevudaSeriesRecording
  /** Its episodes that are recorded already. */
  singles: NormalizedRecord[]
}

/**
 * `pageSize` sets how many recordings each request of the lookup asks for, not how many come back,
 * since all pages are joined. `logFailure` stands last so that it covers both requests.
 */
export const addSeriesRecordingV2 = (
  recording: SeriesRecordingFields,
  pageSize: number,
): Observable<AddedSeriesRecording> =>
  revudaClient()
    .request(new SeriesRecordingAddAction({ recording: new RevudaSeriesRecording(recording) }))
    .pipe(
      switchMap(series => {
        // The id is taken from the service's answer, not from the request. Quoting keeps an
        // apostrophe from ending the literal early: s' becomes s%27.
        const wSql = `(and SeriesId='${quote(series.seriesId ?? '')}')`
        return getRecordingsRecursively({ wSql, statusIn: RevudaRecordingStatus.recorded }, pageSize).pipe(
          map(({ objects }) => ({ series, singles: objects.map(normalizingRecord) })),
        )
      }),
      logFailure(),
    )
