import { action } from '../core/action'
import { a, n, o, s } from '../core/properties'

export class RecordingAddAction extends action(
  'recording',
  'add',
  { recording: o('RevudaRecording') },
  o('RevudaRecording'),
) {}
export class RecordingBulkdeleteAction extends action(
  'recording',
  'bulkdelete',
  { recordingIds: s },
  a('RevudaActionResult'),
) {}
export class RecordingCancelAction extends action('recording', 'cancel', { id: n }, o('RevudaRecording')) {}
export class RecordingDeleteAction extends action('recording', 'delete', { id: n }, o('RevudaRecording')) {}
export class RecordingGetAction extends action('recording', 'get', { id: n }, o('RevudaRecording')) {}
export class RecordingListAction extends action(
  'recording',
  'list',
  { filter: o('RevudaRecordingFilter'), pager: o('RevudaFilterPager') },
  o('RevudaRecordingListResponse'),
) {}
export class RecordingProtectAction extends action('recording', 'protect', { id: n }, o('RevudaRecording')) {}
export class RecordingUpdateAction extends action(
  'recording',
  'update',
  { id: n, recording: o('RevudaRecording') },
  o('RevudaRecording'),
) {}
