/*
 * Declares the requests that manage asset structs, all of which name a single struct by `id`.
 */
import { action } from '../core/action'
import { b, n, o } from '../core/properties'

export class AssetStructAddAction extends action(
  'assetstruct',
  'add',
  { assetStruct: o('RevudaAssetStruct') },
  o('RevudaAssetStruct'),
) {}
export class AssetStructDeleteAction extends action('assetstruct', 'delete', { id: n }, b) {}
export class AssetStructGetAction extends action('assetstruct', 'get', { id: n }, o('RevudaAssetStruct')) {}
/**
 * The filter's type has `Base` in its name, unlike the other list filters of asset services. There
 * is no pager.
 */
export class AssetStructListAction extends action(
  'assetstruct',
  'list',
  { filter: o('RevudaBaseAssetStructFilter') },
  o('RevudaAssetStructListResponse'),
) {}
export class AssetStructUpdateAction extends action(
  'assetstruct',
  'update',
  { id: n, assetStruct: o('RevudaAssetStruct') },
  o('RevudaAssetStruct'),
) {}
