import { action } from '../core/action'
import { b, n, o } from '../core/properties'

export class TagAddAction extends action('tag', 'add', { tag: o('RevudaTag') }, o('RevudaTag')) {}
export class TagDeleteAction extends action('tag', 'delete', { id: n }, b) {}
export class TagListAction extends action(
  'tag',
  'list',
  { filter: o('RevudaTagFilter'), pager: o('RevudaFilterPager') },
  o('RevudaTagListResponse'),
) {}
export class TagUpdateAction extends action('tag', 'update', { id: n, tag: o('RevudaTag') }, o('RevudaTag')) {}
