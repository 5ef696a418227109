import { SessionRevokeAction } from '../../service-client/actions/session'
import { firstValue } from '../client/firstValue'
import { logFailure } from '../client/logFailure'
import { revudaClient } from '../client/revudaClient'

export const revokeSession = () => revudaClient().request(new SessionRevokeAction()).pipe(logFailure('warn'))

export const sessionRevoke = () => firstValue(revokeSession())
