import { action } from '../core/action'
import { b, o } from '../core/properties'

export class TimeShiftedTvPartnerSettingsGetAction extends action(
  'timeshiftedtvpartnersettings',
  'get',
  {},
  o('RevudaTimeShiftedTvPartnerSettings'),
) {}
export class TimeShiftedTvPartnerSettingsUpdateAction extends action(
  'timeshiftedtvpartnersettings',
  'update',
  { settings: o('RevudaTimeShiftedTvPartnerSettings') },
  b,
) {}
