import { action } from '../core/action'
import { n, o } from '../core/properties'

export class UnifiedPaymentGetNextRenewalAction extends action(
  'unifiedpayment',
  'getNextRenewal',
  { id: n },
  o('RevudaUnifiedPaymentRenewal'),
) {}
