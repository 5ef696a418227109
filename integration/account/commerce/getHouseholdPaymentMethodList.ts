import { HouseholdPaymentMethodListAction } from '../../../service-client/actions/householdpaymentmethod'
import { logFailure } from '../../foundation/client/logFailure'
import { revudaClient } from '../../foundation/client/revudaClient'

/** The household's cards. */
export const getHouseholdPaymentMethodList = () =>
  revudaClient().request(new HouseholdPaymentMethodListAction()).pipe(logFailure())
