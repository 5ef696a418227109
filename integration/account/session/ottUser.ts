import { map, type Observable } from 'rxjs'
import {
  OttUserAnonymousLoginAction,
  OttUserGetAction,
  OttUserLoginAction,
  OttUserLoginWithPinAction,
  OttUserLogoutAction,
} from '../../../service-client/actions/ottuser'
import type { RevudaLoginResponse } from '../../../service-client/types/users'
import { RevudaStringValue } from '../../../service-client/types/values'
import { failureAsValue, unloggedFailureAsValue } from '../../foundation/client/failureAsValue'
import { firstValue } from '../../foundation/client/firstValue'
import { logFailure } from '../../foundation/client/logFailure'
import { revudaClient } from '../../foundation/client/revudaClient'
import { signInSettings } from './signInSettings'

export interface LoginRecord {
  partnerId: number
  /** The device's id. */
  udid?: string
}

export interface Credentials {
  username: string
  password: string
}

/** The result of a sign-in by access token. */
export interface AccessTokenLogin {
  zs: string
  username?: string
  accessToken: string
}

export const anonymousLogin = ({ partnerId, udid }: LoginRecord) =>
  revudaClient().request(new OttUserAnonymousLoginAction({ partnerId, udid }))

export const userLogin = ({ partnerId, udid, username, password }: LoginRecord & Credentials) =>
  revudaClient().request(new OttUserLoginAction({ partnerId, udid, username, password }))

/** Emits a failure as a value. */
export const userLoginWithExtraParams = (
  { partnerId, udid, username, password }: LoginRecord & Credentials,
  extraParams: { key: string; value: string }[],
): Observable<RevudaLoginResponse | Error> =>
  revudaClient()
    .request(
      new OttUserLoginAction({
        partnerId,
        udid,
        username,
        password,
        extraParams: Object.fromEntries(extraParams.map(({ key, value }) => [key, new RevudaStringValue({ value })])),
      }),
    )
    .pipe(unloggedFailureAsValue())

/** Emits a failure as a value. */
export const loginByAccessToken = (
  partnerId: number,
  udid: string | undefined,
  accessToken: string,
): Observable<AccessTokenLogin | Error> => {
  const { TOKEN_LOGIN_PLACEHOLDER: placeholder } = signInSettings()
  return userLoginWithExtraParams({ partnerId, udid, username: placeholder, password: placeholder }, [
    { key: 'loginType', value: 'loginWithPinOauth2' },
    { key: 'accessToken', value: accessToken },
  ]).pipe(
    map(reply => {
      if (reply instanceof Error) return reply
      const zs = reply.loginSession?.zs
      if (!zs || !reply.user) return new Error('The service signed nobody in')
      return { zs, username: reply.user.username, accessToken }
    }),
  )
}

/** Emits a failure as a value. */
export const userLoginWithPin = ({
  partnerId,
  udid,
  pin,
}: LoginRecord & { pin: string }): Observable<RevudaLoginResponse | Error> =>
  revudaClient().request(new OttUserLoginWithPinAction({ partnerId, udid, pin })).pipe(failureAsValue('warn'))

export const getUser = () => revudaClient().request(new OttUserGetAction())

/** Ends the given session, else the current one. */
export const logoutOttUser = (zs?: string) => {
  const action = new OttUserLogoutAction()
  if (zs) action.setRequestOptions({ zs })
  return revudaClient().request(action).pipe(logFailure('warn'))
}

export const ottUserLogout = () => firstValue(logoutOttUser())
