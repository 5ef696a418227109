import { HouseholdGetAction } from '../../../service-client/actions/household'
import { logFailure } from '../../foundation/client/logFailure'
import { revudaClient } from '../../foundation/client/revudaClient'

/** The household that the session belongs to, with its limits. */
export const getHousehold = () => revudaClient().request(new HouseholdGetAction()).pipe(logFailure())
