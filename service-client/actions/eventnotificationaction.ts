/*
 * Declares the dispatch action, whose one parameter is a RevudaEventNotificationScope.
 */
import { action } from '../core/action'
import { b, o } from '../core/properties'

export class EventNotificationActionDispatchAction extends action(
  'eventnotificationaction',
  'dispatch',
  { scope: o('RevudaEventNotificationScope') },
  b,
) {}
