import { n, o } from '../core/properties'
import { action } from '../core/RevudaRequest'

export class AssetStructMetaListAction extends action(
  'assetstructmeta',
  'list',
  { filter: o('RevudaAssetStructMetaFilter') },
  o('RevudaAssetStructMetaListResponse'),
) {}
export class AssetStructMetaUpdateAction extends action(
  'assetstructmeta',
  'update',
  { assetStructId: n, metaId: n, assetStructMeta: o('RevudaAssetStructMeta') },
  o('RevudaAssetStructMeta'),
) {}
