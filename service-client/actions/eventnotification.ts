/*
 * Declares update and list for eventnotification; update's id is declared with s, not with n as in
 * exporttask.ts.
 */
import { action } from '../core/action'
import { o, s } from '../core/properties'

export class EventNotificationUpdateAction extends action(
  'eventnotification',
  'update',
  { id: s, objectToUpdate: o('RevudaEventNotification') },
  o('RevudaEventNotification'),
) {}
export class EventNotificationListAction extends action(
  'eventnotification',
  'list',
  { filter: o('RevudaEventNotificationFilter') },
  o('RevudaEventNotificationListResponse'),
) {}
