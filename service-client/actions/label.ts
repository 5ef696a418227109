import { action } from '../core/action'
import { b, n, o } from '../core/properties'

export class LabelAddAction extends action('label', 'add', { label: o('RevudaLabel') }, o('RevudaLabel')) {}
export class LabelDeleteAction extends action('label', 'delete', { id: n }, b) {}
export class LabelListAction extends action(
  'label',
  'list',
  { filter: o('RevudaLabelFilter'), pager: o('RevudaFilterPager') },
  o('RevudaLabelListResponse'),
) {}
export class LabelUpdateAction extends action(
  'label',
  'update',
  { id: n, label: o('RevudaLabel') },
  o('RevudaLabel'),
) {}
