import { o } from '../core/properties'
import { action } from '../core/RevudaRequest'

export class CdnPartnerSettingsGetAction extends action(
  'cdnpartnersettings',
  'get',
  {},
  o('RevudaCDNPartnerSettings'),
) {}
export class CdnPartnerSettingsUpdateAction extends action(
  'cdnpartnersettings',
  'update',
  { settings: o('RevudaCDNPartnerSettings') },
  o('RevudaCDNPartnerSettings'),
) {}
