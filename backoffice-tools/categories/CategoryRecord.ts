import { type RevudaCategoryItem, RevudaStringValue } from '../../service-client'
import type { FieldsOf } from '../common/FieldsOf'

export type CategoryRecord = FieldsOf<typeof RevudaCategoryItem> & {
  /** The asset that the category stands for. It is deleted with the category. */
  assetId?: number | string
}

/** Moves `assetId` into the record's dynamic data, whose other entries are dropped. */
export const assignAssetToCategory = (category: CategoryRecord) => {
  if (!category.assetId) return category
  category.dynamicData = { assetId: new RevudaStringValue({ value: String(category.assetId) }) }
  delete category.assetId
  return category
}
