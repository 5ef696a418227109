import { action } from '../core/action'
import { o } from '../core/properties'

export class PersonalFeedListAction extends action(
  'personalfeed',
  'list',
  { filter: o('RevudaPersonalFeedFilter'), pager: o('RevudaFilterPager') },
  o('RevudaPersonalFeedListResponse'),
) {}
