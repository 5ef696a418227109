/*
 * Declares devicefamily list, which passes an empty parameter map.
 */
import { action } from '../core/action'
import { o } from '../core/properties'

export class DeviceFamilyListAction extends action('devicefamily', 'list', {}, o('RevudaDeviceFamilyListResponse')) {}
