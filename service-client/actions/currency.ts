/*
 * Declares currency list, which takes a filter but has no pager.
 */
import { action } from '../core/action'
import { o } from '../core/properties'

export class CurrencyListAction extends action(
  'currency',
  'list',
  { filter: o('RevudaCurrencyFilter') },
  o('RevudaCurrencyListResponse'),
) {}
