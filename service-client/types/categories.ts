import { a, b, e, m, n, ro, s } from '../core/properties'
import { RevudaObjectBase } from '../core/RevudaObjectBase'
import { register, type } from '../core/type'
import { RevudaCrudFilter, RevudaCrudObject, RevudaListResponse, RevudaOTTObjectSupportNullable } from './common'

export enum RevudaChannelType {
  external = 'External',
  internal = 'Internal',
}
export class RevudaUnifiedChannel extends type(RevudaOTTObjectSupportNullable, {
  id: n,
  type: e('RevudaChannelType'),
}) {}
export class RevudaUnifiedChannelInfo extends type(RevudaUnifiedChannel, {
  name: s,
  startDateInSeconds: n,
  endDateInSeconds: n,
}) {}

/** `childrenIds` are joined by commas. The name is written through `multilingualName`. */
export class RevudaCategoryItem extends type(RevudaCrudObject, {
  id: ro(n),
  name: ro(s),
  multilingualName: a('RevudaTranslationToken'),
  parentId: ro(n),
  childrenIds: s,
  unifiedChannels: a('RevudaUnifiedChannel'),
  dynamicData: m('RevudaStringValue'),
  updateDate: ro(n),
  isActive: b,
  startDateInSeconds: n,
  endDateInSeconds: n,
  type: s,
  versionId: ro(n),
  virtualAssetId: ro(n),
  referenceId: s,
}) {}
export class RevudaCategoryItemFilter extends type(RevudaCrudFilter, {}) {}
export class RevudaCategoryItemByIdInFilter extends type(RevudaCategoryItemFilter, { idIn: s }) {}
export class RevudaCategoryItemSearchFilter extends type(RevudaCategoryItemFilter, {
  wSql: s,
  rootOnly: b,
  typeEqual: s,
}) {}
export class RevudaCategoryItemAncestorsFilter extends type(RevudaCategoryItemFilter, { id: n }) {}
export class RevudaCategoryItemListResponse extends type(RevudaListResponse, { objects: a('RevudaCategoryItem') }) {}

export class RevudaCategoryTree extends type(RevudaObjectBase, {
  id: ro(n),
  name: ro(s),
  multilingualName: a('RevudaTranslationToken'),
  children: ro(a('RevudaCategoryTree')),
  unifiedChannels: a('RevudaUnifiedChannelInfo'),
  dynamicData: m('RevudaStringValue'),
  images: a('RevudaImage'),
  isActive: b,
  startDateInSeconds: n,
  endDateInSeconds: n,
  type: s,
  versionId: ro(n),
  virtualAssetId: ro(n),
  referenceId: ro(s),
}) {}

export enum RevudaCategoryVersionState {
  default = 'DEFAULT',
  draft = 'DRAFT',
  released = 'RELEASED',
}
export class RevudaCategoryVersion extends type(RevudaCrudObject, {
  id: ro(n),
  name: s,
  treeId: ro(n),
  state: ro(e('RevudaCategoryVersionState')),
  baseVersionId: n,
  categoryRootId: ro(n),
  defaultDate: ro(n),
  updaterId: ro(n),
  comment: s,
  createDate: ro(n),
  updateDate: ro(n),
}) {}
export class RevudaCategoryVersionFilter extends type(RevudaCrudFilter, {}) {}
export class RevudaCategoryVersionFilterByTree extends type(RevudaCategoryVersionFilter, {
  treeIdEqual: n,
  stateEqual: e('RevudaCategoryVersionState'),
}) {}
export class RevudaCategoryVersionListResponse extends type(RevudaListResponse, {
  objects: a('RevudaCategoryVersion'),
}) {}

export class RevudaOTTCategory extends type(RevudaObjectBase, {
  id: ro(n),
  channels: a('RevudaChannel'),
  images: a('RevudaMediaImage'),
}) {}

register({
  RevudaUnifiedChannel,
  RevudaUnifiedChannelInfo,
  RevudaCategoryItem,
  RevudaCategoryItemFilter,
  RevudaCategoryItemByIdInFilter,
  RevudaCategoryItemSearchFilter,
  RevudaCategoryItemAncestorsFilter,
  RevudaCategoryItemListResponse,
  RevudaCategoryTree,
  RevudaCategoryVersion,
  RevudaCategoryVersionFilter,
  RevudaCategoryVersionFilterByTree,
  RevudaCategoryVersionListResponse,
  RevudaOTTCategory,
})
