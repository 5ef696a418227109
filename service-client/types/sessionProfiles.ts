import { a, n, o, ro, s } from '../core/properties'
import { RevudaObjectBase } from '../core/RevudaObjectBase'
import { register, type } from '../core/type'
import { RevudaFilter, RevudaListResponse } from './common'

/** A profile's condition is a tree: inner nodes combine expressions, leaves hold one condition each. */
export class RevudaUserSessionProfileExpression extends type(RevudaObjectBase, {}) {}
export class RevudaExpressionAnd extends type(RevudaUserSessionProfileExpression, {
  expressions: a('RevudaUserSessionProfileExpression'),
}) {}
export class RevudaExpressionOr extends type(RevudaUserSessionProfileExpression, {
  expressions: a('RevudaUserSessionProfileExpression'),
}) {}
export class RevudaExpressionNot extends type(RevudaUserSessionProfileExpression, {
  expression: o('RevudaUserSessionProfileExpression'),
}) {}
export class RevudaUserSessionCondition extends type(RevudaUserSessionProfileExpression, {
  condition: o('RevudaCondition'),
}) {}

export class RevudaUserSessionProfile extends type(RevudaObjectBase, {
  id: ro(n),
  name: s,
  expression: o('RevudaUserSessionProfileExpression'),
}) {}
export class RevudaUserSessionProfileFilter extends type(RevudaFilter, { idEqual: n }) {}
export class RevudaUserSessionProfileListResponse extends type(RevudaListResponse, {
  objects: a('RevudaUserSessionProfile'),
}) {}

register({
  RevudaUserSessionProfileExpression,
  RevudaExpressionAnd,
  RevudaExpressionOr,
  RevudaExpressionNot,
  RevudaUserSessionCondition,
  RevudaUserSessionProfile,
  RevudaUserSessionProfileFilter,
  RevudaUserSessionProfileListResponse,
})
