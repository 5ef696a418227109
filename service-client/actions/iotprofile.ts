import { action } from '../core/action'
import { n, o } from '../core/properties'

export class IotProfileAddAction extends action(
  'iotprofile',
  'add',
  { objectToAdd: o('RevudaIotProfile') },
  o('RevudaIotProfile'),
) {}
export class IotProfileUpdateAction extends action(
  'iotprofile',
  'update',
  { id: n, objectToUpdate: o('RevudaIotProfile') },
  o('RevudaIotProfile'),
) {}
export class IotProfileGetAction extends action('iotprofile', 'get', { id: n }, o('RevudaIotProfile')) {}
