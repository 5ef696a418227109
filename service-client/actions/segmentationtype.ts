import { action } from '../core/action'
import { b, n, o } from '../core/properties'

export class SegmentationTypeAddAction extends action(
  'segmentationtype',
  'add',
  { segmentationType: o('RevudaSegmentationType') },
  o('RevudaSegmentationType'),
) {}
export class SegmentationTypeDeleteAction extends action('segmentationtype', 'delete', { id: n }, b) {}
export class SegmentationTypeListAction extends action(
  'segmentationtype',
  'list',
  { filter: o('RevudaBaseSegmentationTypeFilter'), pager: o('RevudaFilterPager') },
  o('RevudaSegmentationTypeListResponse'),
) {}
export class SegmentationTypeUpdateAction extends action(
  'segmentationtype',
  'update',
  { segmentationTypeId: n, segmentationType: o('RevudaSegmentationType') },
  o('RevudaSegmentationType'),
) {}
