import { o } from '../core/properties'
import { action } from '../core/RevudaRequest'

export class CountryListAction extends action(
  'country',
  'list',
  { filter: o('RevudaCountryFilter') },
  o('RevudaCountryListResponse'),
) {}
