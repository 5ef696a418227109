import { action } from '../core/action'
import { n, o, v } from '../core/properties'

export class TopicNotificationAddAction extends action(
  'topicnotification',
  'add',
  { topicNotification: o('RevudaTopicNotification') },
  o('RevudaTopicNotification'),
) {}
export class TopicNotificationDeleteAction extends action('topicnotification', 'delete', { id: n }, v) {}
export class TopicNotificationListAction extends action(
  'topicnotification',
  'list',
  { filter: o('RevudaTopicNotificationFilter') },
  o('RevudaTopicNotificationListResponse'),
) {}
export class TopicNotificationSubscribeAction extends action(
  'topicnotification',
  'subscribe',
  { topicNotificationId: n },
  v,
) {}
export class TopicNotificationUnsubscribeAction extends action(
  'topicnotification',
  'unsubscribe',
  { topicNotificationId: n },
  v,
) {}
export class TopicNotificationUpdateAction extends action(
  'topicnotification',
  'update',
  { id: n, topicNotification: o('RevudaTopicNotification') },
  o('RevudaTopicNotification'),
) {}
