import { RevudaDoubleValue, RevudaStringValue } from '../../../service-client/types/values'

/** Features of metas and asset structs that the catalogue tools manage. */
export const QEL_FEATURE_NAME = 'qelmanaged'
export const READ_ONLY_FEATURE_NAME = 'readonly'
export const METADATA_FEATURE_NAME = 'metadata'
/** The value may be empty. */
export const META_NULLABLE = 'nullable'
/** The value is one, or several, of a fixed list of tags. */
export const META_ENUMERATION_TYPE = 'enumeration_type'
export const META_ENUMERATION_TYPE_MULTIPLE = 'enumeration_type_multiple'

/** The meta that links a category's virtual asset to its category, also in queries. */
export const CATEGORY_ID_SYSTEM_NAME = 'CategoryId'
/** The struct of those virtual assets. */
export const MAIN_VIRTUAL_ASSET_STRUCT_NAME = 'Category'

/** Metas of a category node that hold its own filter, joined in this order. */
export const META_WSQL = ['filtering_wSQL']

/** Metas that every account has. The case of a system name doesn't matter. */
export const BASIC_METAS = [
  'Name',
  'Description',
  'ExternalID',
  'Status',
  'EntryID',
  'PlaybackStartDateTime',
  'PlaybackEndDateTime',
  'CatalogStartDateTime',
  'CatalogEndDateTime',
  'CreateDate',
  CATEGORY_ID_SYSTEM_NAME,
]

/** Which class carries a meta's value, by the meta's data type. */
export const metaTypeMap = {
  NUMBER: RevudaDoubleValue,
  STRING: RevudaStringValue,
}
