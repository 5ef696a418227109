import { o } from '../core/properties'
import { action } from '../core/RevudaRequest'

export class IotGetClientConfigurationAction extends action(
  'iot',
  'getClientConfiguration',
  {},
  o('RevudaIotClientConfiguration'),
) {}
export class IotRegisterAction extends action('iot', 'register', {}, o('RevudaIot')) {}
