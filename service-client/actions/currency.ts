import { o } from '../core/properties'
import { action } from '../core/RevudaRequest'

export class CurrencyListAction extends action(
  'currency',
  'list',
  { filter: o('RevudaCurrencyFilter') },
  o('RevudaCurrencyListResponse'),
) {}
