/*
 * Declares the country list action, which takes a single filter object.
 */
import { action } from '../core/action'
import { o } from '../core/properties'

export class CountryListAction extends action(
  'country',
  'list',
  { filter: o('RevudaCountryFilter') },
  o('RevudaCountryListResponse'),
) {}
