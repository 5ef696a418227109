import { action } from '../core/action'
import { o } from '../core/properties'

export class TransactionHistoryListAction extends action(
  'transactionhistory',
  'list',
  { filter: o('RevudaTransactionHistoryFilter'), pager: o('RevudaFilterPager') },
  o('RevudaBillingTransactionListResponse'),
) {}
