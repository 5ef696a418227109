/*
 * Binds coupon/get to a class whose one parameter is code.
 */
import { action } from '../core/action'
import { o, s } from '../core/properties'

export class CouponGetAction extends action('coupon', 'get', { code: s }, o('RevudaCoupon')) {}
