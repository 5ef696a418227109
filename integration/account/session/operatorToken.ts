import { map, type Observable } from 'rxjs'
import { unloggedFailureAsValue } from '../../foundation/client/failureAsValue'
import { postJson } from '../../foundation/client/post'
import { formatConfigData } from './oAuth'

/** The operator's JWT and its refresh token. */
export interface OperatorToken {
  jwt: string
  refreshToken: string
}

/** Emits a failure as a value. */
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
