import { b, n, o } from '../core/properties'
import { action } from '../core/RevudaRequest'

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
