import { a, b, e, n, o, ro, s } from '../core/properties'
import { RevudaObjectBase } from '../core/RevudaObjectBase'
import { register, type } from '../core/type'
import { RevudaCrudFilter, RevudaCrudObject, RevudaFilter, RevudaListResponse } from './common'

export enum RevudaAnnouncementStatus {
  aborted = 'Aborted',
  notsent = 'NotSent',
  sending = 'Sending',
  sent = 'Sent',
}
export enum RevudaAnnouncementRecipientsType {
  all = 'All',
  guests = 'Guests',
  loggedin = 'LoggedIn',
  other = 'Other',
}
export class RevudaAnnouncement extends type(RevudaObjectBase, {
  name: s,
  message: s,
  enabled: b,
  startTime: n,
  timezone: s,
  status: ro(e('RevudaAnnouncementStatus')),
  recipients: e('RevudaAnnouncementRecipientsType'),
  id: ro(n),
  imageUrl: s,
  includeMail: b,
  mailTemplate: s,
  mailSubject: s,
  includeSms: b,
  includeIot: b,
}) {}
export class RevudaAnnouncementFilter extends type(RevudaFilter, { idIn: s }) {}
export class RevudaAnnouncementListResponse extends type(RevudaListResponse, { objects: a('RevudaAnnouncement') }) {}

export class RevudaEngagement extends type(RevudaObjectBase, {
  id: ro(n),
  type: s,
  sendTime: n,
  adapterId: n,
  userList: s,
}) {}
export class RevudaEngagementFilter extends type(RevudaFilter, { typeIn: s, sendTimeGreaterThanOrEqual: n }) {}
export class RevudaEngagementListResponse extends type(RevudaListResponse, { objects: a('RevudaEngagement') }) {}

export enum RevudaInboxMessageStatus {
  deleted = 'Deleted',
  read = 'Read',
  unread = 'Unread',
}
export class RevudaInboxMessage extends type(RevudaObjectBase, {
  id: ro(s),
  type: s,
  createdAt: ro(n),
  status: ro(e('RevudaInboxMessageStatus')),
}) {}
export class RevudaInboxMessageFilter extends type(RevudaFilter, {
  typeIn: s,
  createdAtGreaterThanOrEqual: n,
  createdAtLessThanOrEqual: n,
}) {}
export class RevudaInboxMessageListResponse extends type(RevudaListResponse, { objects: a('RevudaInboxMessage') }) {}

export enum RevudaReminderType {
  asset = 'ASSET',
  series = 'SERIES',
}
export class RevudaReminder extends type(RevudaObjectBase, { id: ro(n), type: e('RevudaReminderType') }) {}
export class RevudaReminderFilter extends type(RevudaFilter, {}) {}
export class RevudaAssetReminderFilter extends type(RevudaReminderFilter, {}) {}
export class RevudaSeriesReminderFilter extends type(RevudaReminderFilter, { seriesIdIn: s, epgChannelIdEqual: n }) {}
export class RevudaSeasonsReminderFilter extends type(RevudaReminderFilter, {
  seriesIdEqual: s,
  seasonNumberIn: s,
  epgChannelIdEqual: n,
}) {}
export class RevudaReminderListResponse extends type(RevudaListResponse, { objects: a('RevudaReminder') }) {}

export class RevudaSubscribeReference extends type(RevudaObjectBase, {}) {}
export class RevudaSubscriptionSubscribeReference extends type(RevudaSubscribeReference, { subscriptionId: n }) {}

export enum RevudaTopicAutomaticIssueNotification {
  inherit = 'Inherit',
  no = 'No',
  yes = 'Yes',
}
/** `id` is a string, although actions take it as a number. */
export class RevudaTopic extends type(RevudaObjectBase, {
  id: ro(s),
  name: s,
  subscribersCount: ro(n),
  lastMessageTime: ro(n),
  automaticIssueNotification: e('RevudaTopicAutomaticIssueNotification'),
}) {}
export class RevudaTopicFilter extends type(RevudaFilter, {}) {}
export class RevudaTopicListResponse extends type(RevudaListResponse, { objects: a('RevudaTopic') }) {}

export class RevudaTopicNotification extends type(RevudaObjectBase, {
  id: ro(n),
  name: s,
  description: s,
  subscribeReference: o('RevudaSubscribeReference'),
}) {}
export class RevudaTopicNotificationFilter extends type(RevudaFilter, {
  subscribeReference: o('RevudaSubscribeReference'),
}) {}
export class RevudaTopicNotificationListResponse extends type(RevudaListResponse, {
  objects: a('RevudaTopicNotification'),
}) {}

export class RevudaTopicNotificationMessage extends type(RevudaObjectBase, {
  id: ro(n),
  message: s,
  imageUrl: s,
  topicNotificationId: n,
  status: ro(e('RevudaAnnouncementStatus')),
}) {}
export class RevudaTopicNotificationMessageFilter extends type(RevudaFilter, { topicNotificationIdEqual: n }) {}
export class RevudaTopicNotificationMessageListResponse extends type(RevudaListResponse, {
  objects: a('RevudaTopicNotificationMessage'),
}) {}

export enum RevudaMessageTemplateType {
  churn = 'Churn',
  interestepg = 'InterestEPG',
  interestvod = 'InterestVod',
  reminder = 'Reminder',
  series = 'Series',
  seriesreminder = 'SeriesReminder',
}
export class RevudaMessageTemplate extends type(RevudaObjectBase, { messageType: e('RevudaMessageTemplateType') }) {}
export class RevudaEmailMessage extends type(RevudaObjectBase, { templateName: s }) {}
export class RevudaPushMessage extends type(RevudaObjectBase, {}) {}

export enum RevudaNotificationType {
  announcement = 'announcement',
  reminder = 'Reminder',
  seriesReminder = 'series_reminder',
  system = 'system',
}
export class RevudaRegistryResponse extends type(RevudaObjectBase, {}) {}
export class RevudaNotificationsSettings extends type(RevudaObjectBase, {}) {}
export class RevudaNotificationsPartnerSettings extends type(RevudaObjectBase, {}) {}

export enum RevudaEventNotificationStatus {
  failed = 'FAILED',
  failedToSend = 'FAILED_TO_SEND',
  sent = 'SENT',
  success = 'SUCCESS',
}
export class RevudaEventNotification extends type(RevudaCrudObject, {
  id: s,
  objectId: n,
  eventObjectType: s,
  message: s,
  status: e('RevudaEventNotificationStatus'),
  actionType: s,
  createDate: ro(n),
  updateDate: ro(n),
}) {}
export class RevudaEventNotificationFilter extends type(RevudaCrudFilter, {
  idEqual: s,
  objectIdEqual: n,
  eventObjectTypeEqual: s,
}) {}
export class RevudaEventNotificationListResponse extends type(RevudaListResponse, {
  objects: a('RevudaEventNotification'),
}) {}

export class RevudaEventObject extends type(RevudaObjectBase, {}) {}
export class RevudaEventNotificationScope extends type(RevudaObjectBase, {}) {}
export class RevudaEventNotificationObjectScope extends type(RevudaEventNotificationScope, {
  eventObject: o('RevudaEventObject'),
}) {}

register({
  RevudaAnnouncement,
  RevudaAnnouncementFilter,
  RevudaAnnouncementListResponse,
  RevudaEngagement,
  RevudaEngagementFilter,
  RevudaEngagementListResponse,
  RevudaInboxMessage,
  RevudaInboxMessageFilter,
  RevudaInboxMessageListResponse,
  RevudaReminder,
  RevudaReminderFilter,
  RevudaAssetReminderFilter,
  RevudaSeriesReminderFilter,
  RevudaSeasonsReminderFilter,
  RevudaReminderListResponse,
  RevudaSubscribeReference,
  RevudaSubscriptionSubscribeReference,
  RevudaTopic,
  RevudaTopicFilter,
  RevudaTopicListResponse,
  RevudaTopicNotification,
  RevudaTopicNotificationFilter,
  RevudaTopicNotificationListResponse,
  RevudaTopicNotificationMessage,
  RevudaTopicNotificationMessageFilter,
  RevudaTopicNotificationMessageListResponse,
  RevudaMessageTemplate,
  RevudaEmailMessage,
  RevudaPushMessage,
  RevudaRegistryResponse,
  RevudaNotificationsSettings,
  RevudaNotificationsPartnerSettings,
  RevudaEventNotification,
  RevudaEventNotificationFilter,
  RevudaEventNotificationListResponse,
  RevudaEventObject,
  RevudaEventNotificationScope,
  RevudaEventNotificationObjectScope,
})
