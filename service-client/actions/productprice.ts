import { action } from '../core/action'
import { o } from '../core/properties'

export class ProductPriceListAction extends action(
  'productprice',
  'list',
  { filter: o('RevudaProductPriceFilter') },
  o('RevudaProductPriceListResponse'),
) {}
