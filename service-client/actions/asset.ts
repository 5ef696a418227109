/*
 * Declares the requests of the `asset` service, from editing and listing assets to their playback
 * and the viewer's own selection. They are all built by `action`, except the bulk upload, which
 * carries a file and so extends `uploadAction`.
 */
import { action, uploadAction } from '../core/action'
import { b, e, f, n, o, s, v } from '../core/properties'

export class AssetAddAction extends action('asset', 'add', { asset: o('RevudaAsset') }, o('RevudaAsset')) {}
/**
 * Answers with the same type as `BulkUploadGetAction`, not with an asset.
 */
export class AssetAddFromBulkUploadAction extends uploadAction(
  'asset',
  'addFromBulkUpload',
  { fileData: f, bulkUploadJobData: o('RevudaBulkUploadJobData'), bulkUploadAssetData: o('RevudaBulkUploadAssetData') },
  o('RevudaBulkUpload'),
) {}
export class AssetCountAction extends action(
  'asset',
  'count',
  { filter: o('RevudaSearchAssetFilter') },
  o('RevudaAssetCount'),
) {}
export class AssetDeleteAction extends action(
  'asset',
  'delete',
  { id: n, assetReferenceType: e('RevudaAssetReferenceType') },
  b,
) {}
/**
 * The `id` is declared with `s` here, but with `n` where an asset is deleted or updated.
 */
export class AssetGetAction extends action(
  'asset',
  'get',
  { id: s, assetReferenceType: e('RevudaAssetReferenceType') },
  o('RevudaAsset'),
) {}
/**
 * Takes the parameters of the playback context except `sourceType`.
 */
export class AssetGetAdsContextAction extends action(
  'asset',
  'getAdsContext',
  { assetId: s, assetType: e('RevudaAssetType'), contextDataParams: o('RevudaPlaybackContextOptions') },
  o('RevudaAdsContext'),
) {}
export class AssetGetPlaybackContextAction extends action(
  'asset',
  'getPlaybackContext',
  { assetId: s, assetType: e('RevudaAssetType'), contextDataParams: o('RevudaPlaybackContextOptions'), sourceType: s },
  o('RevudaPlaybackContext'),
) {}
/**
 * Has the same parameters and the same answer type as `AssetGetPlaybackContextAction`. Only the
 * action's name differs.
 */
export class AssetGetPlaybackManifestAction extends action(
  'asset',
  'getPlaybackManifest',
  { assetId: s, assetType: e('RevudaAssetType'), contextDataParams: o('RevudaPlaybackContextOptions'), sourceType: s },
  o('RevudaPlaybackContext'),
) {}
export class AssetListAction extends action(
  'asset',
  'list',
  { filter: o('RevudaAssetFilter'), pager: o('RevudaFilterPager') },
  o('RevudaAssetListResponse'),
) {}
/**
 * `idIn` is a single `s` property, not a list.
 */
export class AssetRemoveMetasAndTagsAction extends action(
  'asset',
  'removeMetasAndTags',
  { id: n, assetReferenceType: e('RevudaAssetReferenceType'), idIn: s },
  b,
) {}
export class AssetUpdateAction extends action(
  'asset',
  'update',
  { id: n, asset: o('RevudaAsset') },
  o('RevudaAsset'),
) {}

// The viewer's chosen search results, in numbered slots.
export class AssetListPersonalSelectionAction extends action(
  'asset',
  'listPersonalSelection',
  { filter: o('RevudaPersonalAssetSelectionFilter') },
  o('RevudaAssetListResponse'),
) {}
/**
 * The words stand in this order because the name has to be "asset", "personalSelectionUpsert" and
 * "action" joined together, unlike in the list request above.
 */
export class AssetPersonalSelectionUpsertAction extends action(
  'asset',
  'personalSelectionUpsert',
  { assetId: n, assetType: e('RevudaAssetType'), slotNumber: n },
  v,
) {}
