import { HouseholdQuotaGetAction } from '../../../service-client/actions/householdquota'
import { logFailure } from '../../foundation/client/logFailure'
import { revudaClient } from '../../foundation/client/revudaClient'

/** The household's recording time in seconds: all of it, and what is left. */
export const getHouseholdQuota = () => revudaClient().request(new HouseholdQuotaGetAction()).pipe(logFailure())
