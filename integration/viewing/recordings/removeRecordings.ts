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
import { logFailure } from '../../foundation/client/logFailure'
import { revudaClient } from '../../foundation/client/revudaClient'
import type { NormalizedRecord } from './assetToRecord'

interface WithId {
  id?: number
}

/** For one that is still to come, or running. */
export const cancelRecording = ({ id }: WithId) =>
  revudaClient().request(new RecordingCancelAction({ id })).pipe(logFailure())

/** For one that is finished. */
export const deleteRecording = ({ id }: WithId) =>
  revudaClient().request(new RecordingDeleteAction({ id })).pipe(logFailure())

export const cancelSeriesRecording = ({ id }: WithId) =>
  revudaClient().request(new SeriesRecordingCancelAction({ id })).pipe(logFailure())

/** Leaves one programme out of the series. */
export const cancelSeriesRecordingByEpgId = (id: number, epgId: number) =>
  revudaClient().request(new SeriesRecordingCancelByEpgIdAction({ id, epgId })).pipe(logFailure())

const removeRecord = (record: NormalizedRecord): Observable<RevudaRecording | RevudaSeriesRecording>[] => {
  if (record.status === RevudaRecordingStatus.recorded) return [deleteRecording(record)]
  return record.type === RevudaRecordingType.series ? [cancelSeriesRecording(record)] : []
}

/** Deletes what is recorded and stops the series, all at once; single recordings to come stay. */
export const deleteRecordsList = (records: readonly NormalizedRecord[]) => forkJoin(records.flatMap(removeRecord))
