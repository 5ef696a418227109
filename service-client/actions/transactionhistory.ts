import { o } from '../core/properties'
import { action } from '../core/RevudaRequest'

export class TransactionHistoryListAction extends action(
  'transactionhistory',
  'list',
  { filter: o('RevudaTransactionHistoryFilter'), pager: o('RevudaFilterPager') },
  o('RevudaBillingTransactionListResponse'),
) {}
