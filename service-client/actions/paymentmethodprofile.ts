import { action } from '../core/action'
import { b, n, o } from '../core/properties'

export class PaymentMethodProfileAddAction extends action(
  'paymentmethodprofile',
  'add',
  { paymentMethod: o('RevudaPaymentMethodProfile') },
  o('RevudaPaymentMethodProfile'),
) {}
export class PaymentMethodProfileDeleteAction extends action(
  'paymentmethodprofile',
  'delete',
  { paymentMethodId: n },
  b,
) {}
export class PaymentMethodProfileListAction extends action(
  'paymentmethodprofile',
  'list',
  { filter: o('RevudaPaymentMethodProfileFilter') },
  o('RevudaPaymentMethodProfileListResponse'),
) {}
export class PaymentMethodProfileUpdateAction extends action(
  'paymentmethodprofile',
  'update',
  { paymentMethodId: n, paymentMethod: o('RevudaPaymentMethodProfile') },
  o('RevudaPaymentMethodProfile'),
) {}
