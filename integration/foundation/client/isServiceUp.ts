import { SystemPingAction } from '../../../service-client/actions/system'
import { RevudaAPIException } from '../../../service-client/core/exceptions'
import { firstValue } from './firstValue'
import { revudaClient } from './revudaClient'
import { withTimeLimit } from './withTimeLimit'

/** Any answer of the service itself counts, also a refusal, but no gateway's error page. */
export const isServiceUp = async (): Promise<boolean> => {
  try {
    await firstValue(withTimeLimit(revudaClient().request(new SystemPingAction())))
    return true
  } catch (error) {
    return error instanceof RevudaAPIException
  }
}
