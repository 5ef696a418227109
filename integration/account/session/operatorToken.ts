import { map, type Observable } from 'rxjs'
import { unloggedFailureAsValue } from '../../foundation/client/failureAsValue'
import { postJson } from '../../foundation/client/post'
import { formatConfigData } from './oAuth'

/** The operator's own proof of who the viewer is, with what renews it. */
export interface OperatorToken {
  jwt: string
  refreshToken: string
}

/** Gives a failure as its value. */
export const getServicesTokenByUsernameAndPassword = (
  username: string,
  password: string,
  udid: string,
  service?: string,
  digSign?: string,
  signatureTimestamp?: string,
  clientId?: string,
  endpoint = formatConfigData().plainAuthorizationEndpoint,
): Observable<OperatorToken | Error> =>
  postJson<{ jwt: string; refresh_token: string }>(endpoint, {
    username,
    password,
    service,
    udid,
    ...(digSign && { tvDeviceId: udid, digSign, clientId, signatureTimestamp }),
  }).pipe(
    map(({ jwt, refresh_token }) => ({ jwt, refreshToken: refresh_token })),
    unloggedFailureAsValue(),
  )
