import { action } from '../core/action'
import { o } from '../core/properties'

export class IotGetClientConfigurationAction extends action(
  'iot',
  'getClientConfiguration',
  {},
  o('RevudaIotClientConfiguration'),
) {}
export class IotRegisterAction extends action('iot', 'register', {}, o('RevudaIot')) {}
