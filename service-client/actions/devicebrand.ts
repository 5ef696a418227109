import { o } from '../core/properties'
import { action } from '../core/RevudaRequest'

export class DeviceBrandListAction extends action('devicebrand', 'list', {}, o('RevudaDeviceBrandListResponse')) {}
