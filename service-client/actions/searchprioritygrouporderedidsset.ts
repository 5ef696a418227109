import { action } from '../core/action'
import { o } from '../core/properties'

export class SearchPriorityGroupOrderedIdsSetGetAction extends action(
  'searchprioritygrouporderedidsset',
  'get',
  {},
  o('RevudaSearchPriorityGroupOrderedIdsSet'),
) {}
export class SearchPriorityGroupOrderedIdsSetSetAction extends action(
  'searchprioritygrouporderedidsset',
  'set',
  { orderedList: o('RevudaSearchPriorityGroupOrderedIdsSet') },
  o('RevudaSearchPriorityGroupOrderedIdsSet'),
) {}
