import { action } from '../core/action'
import { b, e, m, n, o, s } from '../core/properties'

export class NotificationRegisterAction extends action(
  'notification',
  'register',
  { identifier: s, type: e('RevudaNotificationType') },
  o('RevudaRegistryResponse'),
) {}
export class NotificationSendPushAction extends action(
  'notification',
  'sendPush',
  { userId: n, pushMessage: o('RevudaPushMessage') },
  b,
) {}
export class NotificationSendSmsAction extends action(
  'notification',
  'sendSms',
  { message: s, phoneNumber: s, adapterData: m('RevudaStringValue') },
  b,
) {}
export class NotificationSetDevicePushTokenAction extends action(
  'notification',
  'setDevicePushToken',
  { pushToken: s },
  b,
) {}
