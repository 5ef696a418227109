import { o } from '../core/properties'
import { action } from '../core/RevudaRequest'

export class DeviceFamilyListAction extends action('devicefamily', 'list', {}, o('RevudaDeviceFamilyListResponse')) {}
