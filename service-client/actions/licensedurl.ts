import { action } from '../core/action'
import { o } from '../core/properties'

export class LicensedUrlGetAction extends action(
  'licensedurl',
  'get',
  { request: o('RevudaLicensedUrlBaseRequest') },
  o('RevudaLicensedUrl'),
) {}
