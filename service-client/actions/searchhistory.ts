import { action } from '../core/action'
import { b, o, s } from '../core/properties'

export class SearchHistoryCleanAction extends action(
  'searchhistory',
  'clean',
  { filter: o('RevudaSearchHistoryFilter') },
  b,
) {}
export class SearchHistoryDeleteAction extends action('searchhistory', 'delete', { id: s }, b) {}
export class SearchHistoryListAction extends action(
  'searchhistory',
  'list',
  { filter: o('RevudaSearchHistoryFilter'), pager: o('RevudaFilterPager') },
  o('RevudaSearchHistoryListResponse'),
) {}
