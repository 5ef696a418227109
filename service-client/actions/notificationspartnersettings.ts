import { action } from '../core/action'
import { b, o } from '../core/properties'

export class NotificationsPartnerSettingsGetAction extends action(
  'notificationspartnersettings',
  'get',
  {},
  o('RevudaNotificationsPartnerSettings'),
) {}
export class NotificationsPartnerSettingsUpdateAction extends action(
  'notificationspartnersettings',
  'update',
  { settings: o('RevudaNotificationsPartnerSettings') },
  b,
) {}
