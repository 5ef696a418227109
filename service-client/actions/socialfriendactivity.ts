import { o } from '../core/properties'
import { action } from '../core/RevudaRequest'

export class SocialFriendActivityListAction extends action(
  'socialfriendactivity',
  'list',
  { filter: o('RevudaSocialFriendActivityFilter'), pager: o('RevudaFilterPager') },
  o('RevudaSocialFriendActivityListResponse'),
) {}
