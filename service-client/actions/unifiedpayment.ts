import { n, o } from '../core/properties'
import { action } from '../core/RevudaRequest'

export class UnifiedPaymentGetNextRenewalAction extends action(
  'unifiedpayment',
  'getNextRenewal',
  { id: n },
  o('RevudaUnifiedPaymentRenewal'),
) {}
