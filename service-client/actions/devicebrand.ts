/*
 * Declares devicebrand list, which takes no parameters, not even a filter.
 */
import { action } from '../core/action'
import { o } from '../core/properties'

export class DeviceBrandListAction extends action('devicebrand', 'list', {}, o('RevudaDeviceBrandListResponse')) {}
