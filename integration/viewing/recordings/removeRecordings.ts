import { forkJoin, type Observable } from 'rxjs'
import { RecordingCancelAction, RecordingDeleteAction } from '../../../service-client/actions/recording'
import {
  SeriesRecordingCancelAction,
  SeriesRecordingCancelByEpgIdAction,
} from '../../../service-client/actions/seriesrecording'
import {
  type RevudaRecording,
  RevudaRecordingStatus,
  RevudaRecordingType,
  type RevudaSeriesRecording,
} from '../../../service-client/types/recordings'
import type { NormalizedRecord } from '../../catalogue/assets/recordings'
import { logFailure } from '../../foundation/client/logFailure'
import { revudaClient } from '../../foundation/client/revudaClient'

interface WithId {
  id?: number
}

/** For a recording that is scheduled or running. */
export const cancelRecording = ({ id }: WithId) =>
  revudaClient().request(new RecordingCancelAction({ id })).pipe(logFailure())

/** For a finished recording. */
export const deleteRecording = ({ id }: WithId) =>
  revudaClient().request(new RecordingDeleteAction({ id })).pipe(logFailure())

export const cancelSeriesRecording = ({ id }: WithId) =>
  revudaClient().request(new SeriesRecordingCancelAction({ id })).pipe(logFailure())

/** Excludes one programme from a series recording. */
export const cancelSeriesRecordingByEpgId = (id: number, epgId: number) =>
  revudaClient().request(new SeriesRecordingCancelByEpgIdAction({ id, epgId })).pipe(logFailure())

const removeRecord = (record: NormalizedRecord): Observable<RevudaRecording | RevudaSeriesRecording>[] => {
  if (record.status === RevudaRecordingStatus.recorded) return [deleteRecording(record)]
  return record.type === RevudaRecordingType.series ? [cancelSeriesRecording(record)] : []
}

/** Deletes finished recordings and cancels series recordings, in parallel. Scheduled single recordings stay. */
export const deleteRecordsList = (records: readonly NormalizedRecord[]) => forkJoin(records.flatMap(removeRecord))
