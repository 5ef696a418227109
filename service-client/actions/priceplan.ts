import { action } from '../core/action'
import { b, n, o } from '../core/properties'

export class PricePlanAddAction extends action(
  'priceplan',
  'add',
  { pricePlan: o('RevudaPricePlan') },
  o('RevudaPricePlan'),
) {}
export class PricePlanDeleteAction extends action('priceplan', 'delete', { id: n }, b) {}
export class PricePlanListAction extends action(
  'priceplan',
  'list',
  { filter: o('RevudaPricePlanFilter') },
  o('RevudaPricePlanListResponse'),
) {}
export class PricePlanUpdateAction extends action(
  'priceplan',
  'update',
  { id: n, pricePlan: o('RevudaPricePlan') },
  o('RevudaPricePlan'),
) {}
