import { HouseholdPaymentMethodListAction } from '../../service-client/actions/householdpaymentmethod'
import { logFailure } from '../client/logFailure'
import { revudaClient } from '../client/revudaClient'

/** The household's cards. */
export const getHouseholdPaymentMethodList = () =>
  revudaClient().request(new HouseholdPaymentMethodListAction()).pipe(logFailure())
