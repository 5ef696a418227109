import { codeOf, HouseholdDeviceGetErrorCodeEnum } from '@integration'
import { catchError, defer, type Observable } from 'rxjs'
import { RevudaClient } from '../../../../service-client/core/RevudaClient'
import type { GetRenewingClient } from '../commands'

export interface ServiceAccess {
  endpointUrl: string
  partnerId: number
  zs: string | undefined
  getRenewingClient?: GetRenewingClient | undefined
}

export type CallService = <Reply>(request: (client: RevudaClient) => Observable<Reply>) => Observable<Reply>

/** Calls with the token of the load. A film can outlast that token: from then on the application's client calls. */
export const createServiceCaller = ({ endpointUrl, partnerId, zs, getRenewingClient }: ServiceAccess): CallService => {
  const ownClient = new RevudaClient({ endpointUrl, clientTag: 'player' }, { partnerId, zs })
  let hasExpired = false
  return request =>
    defer(() => request((hasExpired && getRenewingClient?.()) || ownClient)).pipe(
      catchError(error => {
        const isNews = !hasExpired && codeOf(error) === HouseholdDeviceGetErrorCodeEnum.ExpiredZs
        const client = isNews && getRenewingClient?.()
        if (!client) throw error
        hasExpired = true
        return request(client)
      }),
    )
}
