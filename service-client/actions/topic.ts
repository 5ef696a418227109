import { action } from '../core/action'
import { b, e, n, o } from '../core/properties'

export class TopicDeleteAction extends action('topic', 'delete', { id: n }, b) {}
export class TopicGetAction extends action('topic', 'get', { id: n }, o('RevudaTopic')) {}
export class TopicListAction extends action(
  'topic',
  'list',
  { filter: o('RevudaTopicFilter'), pager: o('RevudaFilterPager') },
  o('RevudaTopicListResponse'),
) {}
export class TopicUpdateStatusAction extends action(
  'topic',
  'updateStatus',
  { id: n, automaticIssueNotification: e('RevudaTopicAutomaticIssueNotification') },
  b,
) {}
