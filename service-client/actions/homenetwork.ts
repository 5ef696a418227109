/*
 * Declares add, delete, list and update for homenetwork; delete and update address an entry by
 * externalId, declared with s, and list takes no parameters.
 */
import { action } from '../core/action'
import { b, o, s } from '../core/properties'

export class HomeNetworkAddAction extends action(
  'homenetwork',
  'add',
  { homeNetwork: o('RevudaHomeNetwork') },
  o('RevudaHomeNetwork'),
) {}
export class HomeNetworkDeleteAction extends action('homenetwork', 'delete', { externalId: s }, b) {}
export class HomeNetworkListAction extends action('homenetwork', 'list', {}, o('RevudaHomeNetworkListResponse')) {}
export class HomeNetworkUpdateAction extends action(
  'homenetwork',
  'update',
  { externalId: s, homeNetwork: o('RevudaHomeNetwork') },
  o('RevudaHomeNetwork'),
) {}
