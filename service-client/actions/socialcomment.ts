import { o } from '../core/properties'
import { action } from '../core/RevudaRequest'

export class SocialCommentListAction extends action(
  'socialcomment',
  'list',
  { filter: o('RevudaSocialCommentFilter'), pager: o('RevudaFilterPager') },
  o('RevudaSocialCommentListResponse'),
) {}
