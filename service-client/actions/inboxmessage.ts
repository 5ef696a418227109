/*
 * Declares get, list and updateStatus for inboxmessage; ids are declared with s, and list takes a
 * pager besides its filter.
 */
import { action } from '../core/action'
import { b, e, o, s } from '../core/properties'

export class InboxMessageGetAction extends action('inboxmessage', 'get', { id: s }, o('RevudaInboxMessage')) {}
export class InboxMessageListAction extends action(
  'inboxmessage',
  'list',
  { filter: o('RevudaInboxMessageFilter'), pager: o('RevudaFilterPager') },
  o('RevudaInboxMessageListResponse'),
) {}
/**
 * Sends just the new status with the id, not a whole message.
 */
export class InboxMessageUpdateStatusAction extends action(
  'inboxmessage',
  'updateStatus',
  { id: s, status: e('RevudaInboxMessageStatus') },
  b,
) {}
