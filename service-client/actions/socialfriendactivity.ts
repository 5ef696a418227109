import { action } from '../core/action'
import { o } from '../core/properties'

export class SocialFriendActivityListAction extends action(
  'socialfriendactivity',
  'list',
  { filter: o('RevudaSocialFriendActivityFilter'), pager: o('RevudaFilterPager') },
  o('RevudaSocialFriendActivityListResponse'),
) {}
