import { o } from '../core/properties'
import { action } from '../core/RevudaRequest'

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
