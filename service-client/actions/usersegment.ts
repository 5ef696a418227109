/*
 * Declares the calls that add, list and delete user segments. No update is declared, and a
 * deletion names its target by the pair userId and segmentId.
 */
import { action } from '../core/action'
import { b, n, o, s } from '../core/properties'

export class UserSegmentAddAction extends action(
  'usersegment',
  'add',
  { userSegment: o('RevudaUserSegment') },
  o('RevudaUserSegment'),
) {}
export class UserSegmentDeleteAction extends action('usersegment', 'delete', { userId: s, segmentId: n }, b) {}
export class UserSegmentListAction extends action(
  'usersegment',
  'list',
  { filter: o('RevudaUserSegmentFilter'), pager: o('RevudaFilterPager') },
  o('RevudaUserSegmentListResponse'),
) {}
