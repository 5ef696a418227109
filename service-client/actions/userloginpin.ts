import { action } from '../core/action'
import { b, n, o, s } from '../core/properties'

export class UserLoginPinAddAction extends action(
  'userloginpin',
  'add',
  { secret: s, pinUsages: n, pinDuration: n },
  o('RevudaUserLoginPin'),
) {}
export class UserLoginPinDeleteAction extends action('userloginpin', 'delete', { pinCode: s }, b) {}
export class UserLoginPinDeleteAllAction extends action('userloginpin', 'deleteAll', {}, b) {}
export class UserLoginPinUpdateAction extends action(
  'userloginpin',
  'update',
  { pinCode: s, secret: s, pinUsages: n, pinDuration: n },
  o('RevudaUserLoginPin'),
) {}
