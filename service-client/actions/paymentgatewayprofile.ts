import { action } from '../core/action'
import { a, b, n, o, s } from '../core/properties'

export class PaymentGatewayProfileAddAction extends action(
  'paymentgatewayprofile',
  'add',
  { paymentGateway: o('RevudaPaymentGatewayProfile') },
  o('RevudaPaymentGatewayProfile'),
) {}
export class PaymentGatewayProfileDeleteAction extends action(
  'paymentgatewayprofile',
  'delete',
  { paymentGatewayId: n },
  b,
) {}
export class PaymentGatewayProfileGenerateSharedSecretAction extends action(
  'paymentgatewayprofile',
  'generateSharedSecret',
  { paymentGatewayId: n },
  o('RevudaPaymentGatewayProfile'),
) {}
export class PaymentGatewayProfileGetConfigurationAction extends action(
  'paymentgatewayprofile',
  'getConfiguration',
  { alias: s, intent: s, extraParameters: a('RevudaKeyValue') },
  o('RevudaPaymentGatewayConfiguration'),
) {}
export class PaymentGatewayProfileListAction extends action(
  'paymentgatewayprofile',
  'list',
  {},
  o('RevudaPaymentGatewayProfileListResponse'),
) {}
export class PaymentGatewayProfileUpdateAction extends action(
  'paymentgatewayprofile',
  'update',
  { paymentGatewayId: n, paymentGateway: o('RevudaPaymentGatewayProfile') },
  o('RevudaPaymentGatewayProfile'),
) {}
