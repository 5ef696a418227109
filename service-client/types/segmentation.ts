import { a, n, ro, s } from '../core/properties'
import { RevudaObjectBase } from '../core/RevudaObjectBase'
import { register, type } from '../core/type'
import { RevudaFilter, RevudaListResponse } from './common'

export class RevudaSegmentationType extends type(RevudaObjectBase, { id: ro(n) }) {}
export class RevudaBaseSegmentationTypeFilter extends type(RevudaFilter, {}) {}
export class RevudaSegmentationTypeFilter extends type(RevudaBaseSegmentationTypeFilter, { idIn: s, wSql: s }) {}
export class RevudaSegmentValueFilter extends type(RevudaBaseSegmentationTypeFilter, { idIn: s }) {}
export class RevudaSegmentationTypeListResponse extends type(RevudaListResponse, {
  objects: a('RevudaSegmentationType'),
}) {}

export class RevudaBaseSegmentCondition extends type(RevudaObjectBase, {}) {}
export class RevudaContentScoreCondition extends type(RevudaBaseSegmentCondition, {
  minScore: n,
  maxScore: n,
  days: n,
  field: s,
  values: a('RevudaStringValue'),
  actions: a('RevudaContentActionCondition'),
}) {}
export class RevudaContentActionCondition extends type(RevudaObjectBase, {}) {}
export class RevudaUserDataCondition extends type(RevudaBaseSegmentCondition, { field: s, value: s }) {}
export class RevudaBaseSegmentValue extends type(RevudaObjectBase, {}) {}
export class RevudaSingleSegmentValue extends type(RevudaBaseSegmentValue, { id: ro(n), affectedUsers: ro(n) }) {}
export class RevudaSegmentValues extends type(RevudaObjectBase, {}) {}
export class RevudaSegmentAllValues extends type(RevudaSegmentValues, { nameFormat: s }) {}
export class RevudaSegmentSource extends type(RevudaObjectBase, {}) {}
export class RevudaContentSource extends type(RevudaSegmentSource, { field: s }) {}
export class RevudaUserDynamicDataSource extends type(RevudaSegmentSource, { field: s }) {}
export class RevudaBlockSubscriptionSegmentAction extends type(RevudaObjectBase, {}) {}
export class RevudaSegmentBlockPlaybackSubscriptionAction extends type(RevudaBlockSubscriptionSegmentAction, {}) {}

export enum RevudaContentAction {
  catchup = 'catchup',
  favorite = 'favorite',
  npvr = 'npvr',
  recording = 'recording',
  socialAction = 'social_action',
  watchLinear = 'watch_linear',
  watchVod = 'watch_vod',
}
export enum RevudaContentActionConditionLengthType {
  minutes = 'minutes',
  percentage = 'percentage',
}
export enum RevudaMonetizationType {
  boxset = 'boxset',
  ppv = 'ppv',
  subscription = 'subscription',
}
export enum RevudaMathemticalOperatorType {
  avg = 'avg',
  count = 'count',
  sum = 'sum',
}
export class RevudaUserSegment extends type(RevudaObjectBase, { segmentId: n, userId: s }) {}
export class RevudaUserSegmentFilter extends type(RevudaFilter, { userIdEqual: s, wSql: s }) {}
export class RevudaUserSegmentListResponse extends type(RevudaListResponse, { objects: a('RevudaUserSegment') }) {}

register({
  RevudaSegmentationType,
  RevudaBaseSegmentationTypeFilter,
  RevudaSegmentationTypeFilter,
  RevudaSegmentValueFilter,
  RevudaSegmentationTypeListResponse,
  RevudaBaseSegmentCondition,
  RevudaContentScoreCondition,
  RevudaContentActionCondition,
  RevudaUserDataCondition,
  RevudaBaseSegmentValue,
  RevudaSingleSegmentValue,
  RevudaSegmentValues,
  RevudaSegmentAllValues,
  RevudaSegmentSource,
  RevudaContentSource,
  RevudaUserDynamicDataSource,
  RevudaBlockSubscriptionSegmentAction,
  RevudaSegmentBlockPlaybackSubscriptionAction,
  RevudaUserSegment,
  RevudaUserSegmentFilter,
  RevudaUserSegmentListResponse,
})
