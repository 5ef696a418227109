import { n, s } from '../core/properties'
import { RevudaObjectBase } from '../core/RevudaObjectBase'
import { register, type } from '../core/type'

/** `totalCount` counts the matches on all pages; each list adds its own `objects`, those of the page. */
export class RevudaListResponse extends type(RevudaObjectBase, { totalCount: n }) {}
export class RevudaFilter extends type(RevudaObjectBase, { orderBy: s }) {}
/** Pages count from 1. */
export class RevudaFilterPager extends type(RevudaObjectBase, { pageSize: n, pageIndex: n }) {}
export class RevudaCrudFilter extends type(RevudaFilter, {}) {}
export class RevudaRelatedObjectFilter extends type(RevudaFilter, {}) {}
export class RevudaOTTObjectSupportNullable extends type(RevudaObjectBase, {}) {}
export class RevudaCrudObject extends type(RevudaOTTObjectSupportNullable, {}) {}
export class RevudaPersistedFilter extends type(RevudaFilter, { name: s }) {}

/** Reply formats of a raw call. */
export enum RevudaResponseType {
  json = 1,
  xml = 2,
  jsonp = 9,
  assetXml = 30,
  excel = 31,
}

register({
  RevudaListResponse,
  RevudaFilter,
  RevudaFilterPager,
  RevudaCrudFilter,
  RevudaRelatedObjectFilter,
  RevudaOTTObjectSupportNullable,
  RevudaCrudObject,
  RevudaPersistedFilter,
})
