import { action } from '../core/action'
import { b, n, o } from '../core/properties'

export class SearchPriorityGroupAddAction extends action(
  'searchprioritygroup',
  'add',
  { searchPriorityGroup: o('RevudaSearchPriorityGroup') },
  o('RevudaSearchPriorityGroup'),
) {}
export class SearchPriorityGroupDeleteAction extends action('searchprioritygroup', 'delete', { id: n }, b) {}
export class SearchPriorityGroupListAction extends action(
  'searchprioritygroup',
  'list',
  { filter: o('RevudaSearchPriorityGroupFilter'), pager: o('RevudaFilterPager') },
  o('RevudaSearchPriorityGroupListResponse'),
) {}
export class SearchPriorityGroupUpdateAction extends action(
  'searchprioritygroup',
  'update',
  { id: n, searchPriorityGroup: o('RevudaSearchPriorityGroup') },
  o('RevudaSearchPriorityGroup'),
) {}
