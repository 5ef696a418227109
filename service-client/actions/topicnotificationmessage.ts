import { action } from '../core/action'
import { n, o, v } from '../core/properties'

export class TopicNotificationMessageAddAction extends action(
  'topicnotificationmessage',
  'add',
  { topicNotificationMessage: o('RevudaTopicNotificationMessage') },
  o('RevudaTopicNotificationMessage'),
) {}
export class TopicNotificationMessageDeleteAction extends action('topicnotificationmessage', 'delete', { id: n }, v) {}
export class TopicNotificationMessageListAction extends action(
  'topicnotificationmessage',
  'list',
  { filter: o('RevudaTopicNotificationMessageFilter'), pager: o('RevudaFilterPager') },
  o('RevudaTopicNotificationMessageListResponse'),
) {}
export class TopicNotificationMessageUpdateAction extends action(
  'topicnotificationmessage',
  'update',
  { id: n, topicNotificationMessage: o('RevudaTopicNotificationMessage') },
  o('RevudaTopicNotificationMessage'),
) {}
