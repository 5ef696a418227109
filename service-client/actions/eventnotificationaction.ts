import { b, o } from '../core/properties'
import { action } from '../core/RevudaRequest'

export class EventNotificationActionDispatchAction extends action(
  'eventnotificationaction',
  'dispatch',
  { scope: o('RevudaEventNotificationScope') },
  b,
) {}
