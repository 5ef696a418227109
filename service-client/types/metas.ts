import { a, b, e, m, n, ro, s } from '../core/properties'
import { RevudaObjectBase } from '../core/RevudaObjectBase'
import { register, type } from '../core/type'
import { RevudaFilter, RevudaListResponse } from './common'

export enum RevudaMetaDataType {
  boolean = 'BOOLEAN',
  date = 'DATE',
  multilingualString = 'MULTILINGUAL_STRING',
  number = 'NUMBER',
  releatedEntity = 'RELEATED_ENTITY',
  string = 'STRING',
}
/** `id` is a string, although actions take it as a number. */
export class RevudaMeta extends type(RevudaObjectBase, {
  id: ro(s),
  name: ro(s),
  multilingualName: a('RevudaTranslationToken'),
  systemName: s,
  dataType: e('RevudaMetaDataType'),
  multipleValue: b,
  isProtected: b,
  helpText: s,
  features: s,
  parentId: s,
  createDate: ro(n),
  updateDate: ro(n),
  dynamicData: m('RevudaStringValue'),
}) {}
export class RevudaMetaFilter extends type(RevudaFilter, {
  idIn: s,
  assetStructIdEqual: n,
  dataTypeEqual: e('RevudaMetaDataType'),
  multipleValueEqual: b,
}) {}
export class RevudaMetaListResponse extends type(RevudaListResponse, { objects: a('RevudaMeta') }) {}

/** `metaIds` and `features` are joined by commas. */
export class RevudaAssetStruct extends type(RevudaObjectBase, {
  id: ro(n),
  name: ro(s),
  multilingualName: a('RevudaTranslationToken'),
  systemName: s,
  isProtected: b,
  metaIds: s,
  createDate: ro(n),
  updateDate: ro(n),
  features: s,
  pluralName: s,
  parentId: n,
  connectingMetaId: n,
  connectedParentMetaId: n,
  dynamicData: m('RevudaStringValue'),
}) {}
export class RevudaBaseAssetStructFilter extends type(RevudaFilter, {}) {}
export class RevudaLinearAssetStructFilter extends type(RevudaBaseAssetStructFilter, {}) {}
export class RevudaAssetStructFilter extends type(RevudaBaseAssetStructFilter, { idIn: s }) {}
export class RevudaAssetStructListResponse extends type(RevudaListResponse, { objects: a('RevudaAssetStruct') }) {}

export class RevudaAssetStructMeta extends type(RevudaObjectBase, { assetStructId: ro(n), metaId: ro(n) }) {}
export class RevudaAssetStructMetaFilter extends type(RevudaFilter, { assetStructIdEqual: n, metaIdEqual: n }) {}
export class RevudaAssetStructMetaListResponse extends type(RevudaListResponse, {
  objects: a('RevudaAssetStructMeta'),
}) {}

export class RevudaTag extends type(RevudaObjectBase, {
  id: ro(n),
  type: n,
  tag: ro(s),
  multilingualTag: a('RevudaTranslationToken'),
}) {}
export class RevudaTagFilter extends type(RevudaFilter, {
  tagEqual: s,
  tagStartsWith: s,
  typeEqual: n,
  languageEqual: s,
  idIn: s,
}) {}
export class RevudaTagListResponse extends type(RevudaListResponse, { objects: a('RevudaTag') }) {}

export enum RevudaEntityAttribute {
  mediaFileLabels = 'MEDIA_FILE_LABELS',
}
export class RevudaLabel extends type(RevudaObjectBase, {
  id: ro(n),
  label: s,
  entityAttribute: e('RevudaEntityAttribute'),
}) {}
export class RevudaLabelFilter extends type(RevudaFilter, {
  idIn: s,
  labelEqual: s,
  labelStartsWith: s,
  entityAttributeEqual: e('RevudaEntityAttribute'),
}) {}
export class RevudaLabelListResponse extends type(RevudaListResponse, { objects: a('RevudaLabel') }) {}

register({
  RevudaMeta,
  RevudaMetaFilter,
  RevudaMetaListResponse,
  RevudaAssetStruct,
  RevudaBaseAssetStructFilter,
  RevudaLinearAssetStructFilter,
  RevudaAssetStructFilter,
  RevudaAssetStructListResponse,
  RevudaAssetStructMeta,
  RevudaAssetStructMetaFilter,
  RevudaAssetStructMetaListResponse,
  RevudaTag,
  RevudaTagFilter,
  RevudaTagListResponse,
  RevudaLabel,
  RevudaLabelFilter,
  RevudaLabelListResponse,
})
