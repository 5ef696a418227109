import { n, s } from '../core/properties'
import { RevudaObjectBase } from '../core/RevudaObjectBase'
import { register, type } from '../core/type'
import * as self from './common'

export class RevudaListResponse extends type(RevudaObjectBase, { totalCount: n }) {}
export class RevudaFilter extends type(RevudaObjectBase, { orderBy: s }) {}

register(self)
