/*
 * Declares epg list, which takes a RevudaEpgFilter and no pager.
 */
import { action } from '../core/action'
import { o } from '../core/properties'

export class EpgListAction extends action(
  'epg',
  'list',
  { filter: o('RevudaEpgFilter') },
  o('RevudaEpgListResponse'),
) {}
