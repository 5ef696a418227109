import { a, e, n, ro, s } from '../core/properties'
import { RevudaObjectBase } from '../core/RevudaObjectBase'
import { register, type } from '../core/type'
import { RevudaListResponse } from './common'

export enum RevudaCouponGroupType {
  coupon = 'COUPON',
  giftCard = 'GIFT_CARD',
}
export class RevudaCouponsGroup extends type(RevudaObjectBase, {
  id: ro(n),
  couponGroupType: e('RevudaCouponGroupType'),
}) {}
export class RevudaCouponsGroupListResponse extends type(RevudaListResponse, { objects: a('RevudaCouponsGroup') }) {}

export class RevudaSubscriptionCouponGroup extends type(RevudaObjectBase, {}) {}
export class RevudaCollectionCouponGroup extends type(RevudaObjectBase, {}) {}

export enum RevudaCouponStatus {
  alreadyUsed = 'ALREADY_USED',
  expired = 'EXPIRED',
  inactive = 'INACTIVE',
  notExists = 'NOT_EXISTS',
  valid = 'VALID',
}
export class RevudaCoupon extends type(RevudaObjectBase, { code: s }) {}
export class RevudaCouponGenerationOptions extends type(RevudaObjectBase, {}) {}
export class RevudaCompensation extends type(RevudaObjectBase, { id: ro(n), subscriptionId: n }) {}

register({
  RevudaCouponsGroup,
  RevudaCouponsGroupListResponse,
  RevudaSubscriptionCouponGroup,
  RevudaCollectionCouponGroup,
  RevudaCoupon,
  RevudaCouponGenerationOptions,
  RevudaCompensation,
})
