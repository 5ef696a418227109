/*
 * Declares add, delete and list for householdsegment; add takes its payload as objectToAdd, and
 * delete takes an id declared with n and results in v.
 */
import { action } from '../core/action'
import { n, o, v } from '../core/properties'

export class HouseholdSegmentAddAction extends action(
  'householdsegment',
  'add',
  { objectToAdd: o('RevudaHouseholdSegment') },
  o('RevudaHouseholdSegment'),
) {}
export class HouseholdSegmentDeleteAction extends action('householdsegment', 'delete', { id: n }, v) {}
export class HouseholdSegmentListAction extends action(
  'householdsegment',
  'list',
  { filter: o('RevudaHouseholdSegmentFilter') },
  o('RevudaHouseholdSegmentListResponse'),
) {}
