import { action } from '../core/action'
import { b, e, n, o, s, v } from '../core/properties'

export class TransactionDowngradeAction extends action(
  'transaction',
  'downgrade',
  { purchase: o('RevudaPurchase') },
  v,
) {}
export class TransactionGetPurchaseSessionIdAction extends action(
  'transaction',
  'getPurchaseSessionId',
  { purchaseSession: o('RevudaPurchaseSession') },
  n,
) {}
export class TransactionPurchaseAction extends action(
  'transaction',
  'purchase',
  { purchase: o('RevudaPurchase') },
  o('RevudaTransaction'),
) {}
export class TransactionSetWaiverAction extends action(
  'transaction',
  'setWaiver',
  { assetId: n, transactionType: e('RevudaTransactionType') },
  b,
) {}
export class TransactionUpdateStatusAction extends action(
  'transaction',
  'updateStatus',
  { paymentGatewayId: s, externalTransactionId: s, signature: s, status: o('RevudaTransactionStatus') },
  v,
) {}
export class TransactionUpgradeAction extends action(
  'transaction',
  'upgrade',
  { purchase: o('RevudaPurchase') },
  o('RevudaTransaction'),
) {}
export class TransactionValidateReceiptAction extends action(
  'transaction',
  'validateReceipt',
  { externalReceipt: o('RevudaExternalReceipt') },
  o('RevudaTransaction'),
) {}
