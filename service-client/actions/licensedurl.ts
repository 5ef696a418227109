import { o } from '../core/properties'
import { action } from '../core/RevudaRequest'

export class LicensedUrlGetAction extends action(
  'licensedurl',
  'get',
  { request: o('RevudaLicensedUrlBaseRequest') },
  o('RevudaLicensedUrl'),
) {}
