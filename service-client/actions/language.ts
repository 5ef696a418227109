import { action } from '../core/action'
import { o } from '../core/properties'

export class LanguageListAction extends action(
  'language',
  'list',
  { filter: o('RevudaLanguageFilter') },
  o('RevudaLanguageListResponse'),
) {}
