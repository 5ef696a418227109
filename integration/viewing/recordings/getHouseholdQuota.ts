import { HouseholdQuotaGetAction } from '../../../service-client/actions/householdquota'
import { logFailure } from '../../foundation/client/logFailure'
import { revudaClient } from '../../foundation/client/revudaClient'

/** The household's total and available recording time, in seconds. */
export const getHouseholdQuota = () => revudaClient().request(new HouseholdQuotaGetAction()).pipe(logFailure())
