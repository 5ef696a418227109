import { o } from '../core/properties'
import { action } from '../core/RevudaRequest'

export class EpgListAction extends action(
  'epg',
  'list',
  { filter: o('RevudaEpgFilter') },
  o('RevudaEpgListResponse'),
) {}
