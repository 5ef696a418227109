/*
 * Declares the requests that add a comment to an asset and list such comments page by page.
 */
import { action } from '../core/action'
import { o } from '../core/properties'

export class AssetCommentAddAction extends action(
  'assetcomment',
  'add',
  { comment: o('RevudaAssetComment') },
  o('RevudaAssetComment'),
) {}
export class AssetCommentListAction extends action(
  'assetcomment',
  'list',
  { filter: o('RevudaAssetCommentFilter'), pager: o('RevudaFilterPager') },
  o('RevudaAssetCommentListResponse'),
) {}
