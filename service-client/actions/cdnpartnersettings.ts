/*
 * Declares the requests that read and update the partner's CDN settings. Neither takes an id.
 */
import { action } from '../core/action'
import { o } from '../core/properties'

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
