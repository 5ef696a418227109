/*
 * Declares the requests that list and update the metas of asset structs.
 */
import { action } from '../core/action'
import { n, o } from '../core/properties'

export class AssetStructMetaListAction extends action(
  'assetstructmeta',
  'list',
  { filter: o('RevudaAssetStructMetaFilter') },
  o('RevudaAssetStructMetaListResponse'),
) {}
/**
 * The pair of `assetStructId` and `metaId` says which entry to update.
 */
export class AssetStructMetaUpdateAction extends action(
  'assetstructmeta',
  'update',
  { assetStructId: n, metaId: n, assetStructMeta: o('RevudaAssetStructMeta') },
  o('RevudaAssetStructMeta'),
) {}
