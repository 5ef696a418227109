import { b, o } from '../core/properties'
import { action } from '../core/RevudaRequest'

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
