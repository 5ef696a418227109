import { action } from '../core/action'
import { b, n, o } from '../core/properties'

export class PpvAddAction extends action('ppv', 'add', { ppv: o('RevudaPpv') }, o('RevudaPpv')) {}
export class PpvDeleteAction extends action('ppv', 'delete', { id: n }, b) {}
export class PpvGetAction extends action('ppv', 'get', { id: n }, o('RevudaPpv')) {}
export class PpvListAction extends action(
  'ppv',
  'list',
  { filter: o('RevudaPpvFilter'), pager: o('RevudaFilterPager') },
  o('RevudaPpvListResponse'),
) {}
export class PpvUpdateAction extends action('ppv', 'update', { id: n, ppv: o('RevudaPpv') }, o('RevudaPpv')) {}
