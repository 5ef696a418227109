import { o, s } from '../core/properties'
import { action } from '../core/RevudaRequest'

export class CouponGetAction extends action('coupon', 'get', { code: s }, o('RevudaCoupon')) {}
