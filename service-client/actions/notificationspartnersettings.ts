import { b, o } from '../core/properties'
import { action } from '../core/RevudaRequest'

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
