import { action } from '../core/action'
import { b, e, n, o, s, v } from '../core/properties'

export class ReminderAddAction extends action(
  'reminder',
  'add',
  { reminder: o('RevudaReminder') },
  o('RevudaReminder'),
) {}
export class ReminderDeleteAction extends action('reminder', 'delete', { id: n, type: e('RevudaReminderType') }, b) {}
export class ReminderDeleteWithTokenAction extends action(
  'reminder',
  'deleteWithToken',
  { id: n, type: e('RevudaReminderType'), token: s, partnerId: n },
  v,
) {}
export class ReminderListAction extends action(
  'reminder',
  'list',
  { filter: o('RevudaReminderFilter'), pager: o('RevudaFilterPager') },
  o('RevudaReminderListResponse'),
) {}
