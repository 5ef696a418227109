import { action } from '../core/action'
import { n, o } from '../core/properties'

export class SeriesRecordingAddAction extends action(
  'seriesrecording',
  'add',
  { recording: o('RevudaSeriesRecording') },
  o('RevudaSeriesRecording'),
) {}
export class SeriesRecordingCancelAction extends action(
  'seriesrecording',
  'cancel',
  { id: n },
  o('RevudaSeriesRecording'),
) {}
export class SeriesRecordingCancelByEpgIdAction extends action(
  'seriesrecording',
  'cancelByEpgId',
  { id: n, epgId: n },
  o('RevudaSeriesRecording'),
) {}
export class SeriesRecordingCancelBySeasonNumberAction extends action(
  'seriesrecording',
  'cancelBySeasonNumber',
  { id: n, seasonNumber: n },
  o('RevudaSeriesRecording'),
) {}
export class SeriesRecordingDeleteAction extends action(
  'seriesrecording',
  'delete',
  { id: n },
  o('RevudaSeriesRecording'),
) {}
export class SeriesRecordingDeleteBySeasonNumberAction extends action(
  'seriesrecording',
  'deleteBySeasonNumber',
  { id: n, seasonNumber: n },
  o('RevudaSeriesRecording'),
) {}
export class SeriesRecordingListAction extends action(
  'seriesrecording',
  'list',
  { filter: o('RevudaSeriesRecordingFilter') },
  o('RevudaSeriesRecordingListResponse'),
) {}
export class SeriesRecordingRebookCanceledByEpgIdAction extends action(
  'seriesrecording',
  'rebookCanceledByEpgId',
  { epgId: n },
  o('RevudaSeriesRecording'),
) {}
