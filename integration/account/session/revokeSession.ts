import { SessionRevokeAction } from '../../../service-client/actions/session'
import { firstValue } from '../../foundation/client/firstValue'
import { logFailure } from '../../foundation/client/logFailure'
import { revudaClient } from '../../foundation/client/revudaClient'

export const revokeSession = () => revudaClient().request(new SessionRevokeAction()).pipe(logFailure('warn'))

export const sessionRevoke = () => firstValue(revokeSession())
