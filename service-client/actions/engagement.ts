/*
 * Declares add, delete, get and list for engagement; delete and get take an id, and list takes a
 * filter but no pager.
 */
import { action } from '../core/action'
import { b, n, o } from '../core/properties'

export class EngagementAddAction extends action(
  'engagement',
  'add',
  { engagement: o('RevudaEngagement') },
  o('RevudaEngagement'),
) {}
export class EngagementDeleteAction extends action('engagement', 'delete', { id: n }, b) {}
export class EngagementGetAction extends action('engagement', 'get', { id: n }, o('RevudaEngagement')) {}
export class EngagementListAction extends action(
  'engagement',
  'list',
  { filter: o('RevudaEngagementFilter') },
  o('RevudaEngagementListResponse'),
) {}
