import type { Observable } from 'rxjs'
import { ChannelGetAction } from '../../../service-client/actions/channel'
import type { RevudaChannel } from '../../../service-client/types/channels'
import { failureAsValue } from '../../foundation/client/failureAsValue'
import { revudaClient } from '../../foundation/client/revudaClient'

/** Name and metas of a collection. Emits a failure as its value instead of failing. */
export const getCollectionById = (id: number): Observable<RevudaChannel | Error> =>
  revudaClient().request(new ChannelGetAction({ id })).pipe(failureAsValue())
