import { o } from '../core/properties'
import { action } from '../core/RevudaRequest'

export class ProductPriceListAction extends action(
  'productprice',
  'list',
  { filter: o('RevudaProductPriceFilter') },
  o('RevudaProductPriceListResponse'),
) {}
