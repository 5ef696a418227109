import { action } from '../core/action'
import { a, o, s } from '../core/properties'

export class SocialActionAddAction extends action(
  'socialaction',
  'add',
  { socialAction: o('RevudaSocialAction') },
  o('RevudaUserSocialActionResponse'),
) {}
export class SocialActionDeleteAction extends action(
  'socialaction',
  'delete',
  { id: s },
  a('RevudaNetworkActionStatus'),
) {}
export class SocialActionListAction extends action(
  'socialaction',
  'list',
  { filter: o('RevudaSocialActionFilter'), pager: o('RevudaFilterPager') },
  o('RevudaSocialActionListResponse'),
) {}
