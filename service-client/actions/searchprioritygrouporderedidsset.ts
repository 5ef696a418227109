import { o } from '../core/properties'
import { action } from '../core/RevudaRequest'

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
