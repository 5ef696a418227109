import { o } from '../core/properties'
import { action } from '../core/RevudaRequest'

export class LanguageListAction extends action(
  'language',
  'list',
  { filter: o('RevudaLanguageFilter') },
  o('RevudaLanguageListResponse'),
) {}
