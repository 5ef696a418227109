/** The catalogue tools for back-office scripts. Inside, import from the file that defines a name. */

export { type AssetRecord, createAsset, updateAsset, updateRevudaAsset } from './assets/assets'
export * from './assets/virtualAssetConfig'
export * from './categories/addChildCategoryToParent'
export * from './categories/CategoryRecord'
export * from './categories/changeCategories'
export {
  type CreatedCategory,
  createCategoryV2,
  createMultiCategoryV2,
  createTreeItem,
  type MultiCategoryItem,
} from './categories/createWithVirtualAsset'
export {
  type CategoryTreeWithAsset,
  getCategoryById,
  getCategoryByIds,
  getCategoryList,
  getCategoryTreeWithAssetById,
} from './categories/readCategories'
export * from './common/randString'
export { stringToTranslationToken } from './common/stringToTranslationToken'
export * from './configurations/dmsConfigurations'
export * from './configurations/getDmsAppVersions'
export * from './configurations/getDmsContract'
export * from './metas/createInitialMetas'
export * from './metas/createMetaTag'
export * from './metas/getMetaType'
export type { MetaDefinition, MetaTable } from './metas/MetaDefinition'
export * from './metas/metas'
export * from './metas/metaTables'
export * from './metas/syncMetasDynamicData'
export * from './structs/basicCategoryStructs'
export * from './structs/basicMetas'
export * from './structs/categoryStructs'
export * from './structs/structMetas'
export * from './transfer/addImagesToCategory'
export * from './transfer/exportCategoryTree'
export { assetJsonIntoObject, type ImportNode, type ImportOptions } from './transfer/ImportNode'
export * from './transfer/importTree'
export * from './transfer/importTreeV2'
