import { action } from '../core/action'
import { b, n, o, s } from '../core/properties'

export class NotificationsSettingsGetAction extends action(
  'notificationssettings',
  'get',
  {},
  o('RevudaNotificationsSettings'),
) {}
export class NotificationsSettingsUpdateAction extends action(
  'notificationssettings',
  'update',
  { settings: o('RevudaNotificationsSettings') },
  b,
) {}
export class NotificationsSettingsUpdateWithTokenAction extends action(
  'notificationssettings',
  'updateWithToken',
  { settings: o('RevudaNotificationsSettings'), token: s, partnerId: n },
  b,
) {}
