import { action } from '../core/action'
import { o } from '../core/properties'

export class SocialCommentListAction extends action(
  'socialcomment',
  'list',
  { filter: o('RevudaSocialCommentFilter'), pager: o('RevudaFilterPager') },
  o('RevudaSocialCommentListResponse'),
) {}
