import { action } from '../core/action'
import { b, n, o } from '../core/properties'

export class PriceDetailsAddAction extends action(
  'pricedetails',
  'add',
  { priceDetails: o('RevudaPriceDetails') },
  o('RevudaPriceDetails'),
) {}
export class PriceDetailsDeleteAction extends action('pricedetails', 'delete', { id: n }, b) {}
export class PriceDetailsListAction extends action(
  'pricedetails',
  'list',
  { filter: o('RevudaPriceDetailsFilter') },
  o('RevudaPriceDetailsListResponse'),
) {}
export class PriceDetailsUpdateAction extends action(
  'pricedetails',
  'update',
  { id: n, priceDetails: o('RevudaPriceDetails') },
  o('RevudaPriceDetails'),
) {}
