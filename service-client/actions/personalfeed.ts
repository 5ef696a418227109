import { o } from '../core/properties'
import { action } from '../core/RevudaRequest'

export class PersonalFeedListAction extends action(
  'personalfeed',
  'list',
  { filter: o('RevudaPersonalFeedFilter'), pager: o('RevudaFilterPager') },
  o('RevudaPersonalFeedListResponse'),
) {}
