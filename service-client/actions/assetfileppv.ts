/*
 * Declares the requests that manage the links between asset files and PPV modules.
 */
import { action } from '../core/action'
import { b, n, o } from '../core/properties'

export class AssetFilePpvAddAction extends action(
  'assetfileppv',
  'add',
  { assetFilePpv: o('RevudaAssetFilePpv') },
  o('RevudaAssetFilePpv'),
) {}
/**
 * A link has no `id` in these requests: the pair of `assetFileId` and `ppvModuleId` names it, here
 * and in the update.
 */
export class AssetFilePpvDeleteAction extends action('assetfileppv', 'delete', { assetFileId: n, ppvModuleId: n }, b) {}
export class AssetFilePpvListAction extends action(
  'assetfileppv',
  'list',
  { filter: o('RevudaAssetFilePpvFilter') },
  o('RevudaAssetFilePpvListResponse'),
) {}
export class AssetFilePpvUpdateAction extends action(
  'assetfileppv',
  'update',
  { assetFileId: n, ppvModuleId: n, assetFilePpv: o('RevudaAssetFilePpv') },
  o('RevudaAssetFilePpv'),
) {}
