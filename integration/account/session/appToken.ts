import {
  AppTokenAddAction,
  AppTokenDeleteAction,
  AppTokenStartSessionAction,
} from '../../../service-client/actions/apptoken'
import { RevudaAppToken } from '../../../service-client/types/users'
import { firstValue } from '../../foundation/client/firstValue'
import { logFailure } from '../../foundation/client/logFailure'
import { revudaClient } from '../../foundation/client/revudaClient'

export interface AppTokenSession {
  id: string
  /** The digest of an anonymous session's token followed by the application token. */
  tokenHash: string
  udid: string
  /** The anonymous token to send instead of the configured one. */
  zs?: string
}

/** A token that opens a new session for this user later, without a password. */
export const userAppTokenAdd = () =>
  revudaClient()
    .request(new AppTokenAddAction({ appToken: new RevudaAppToken() }))
    .pipe(logFailure('warn'))

export const userAppTokenDelete = (id: string) =>
  revudaClient().request(new AppTokenDeleteAction({ id })).pipe(logFailure('warn'))

export const userAppTokenStartSession = ({ id, tokenHash, udid, zs }: AppTokenSession) => {
  const action = new AppTokenStartSessionAction({ id, tokenHash, udid })
  if (zs) action.setRequestOptions({ zs })
  return revudaClient().request(action).pipe(logFailure('warn'))
}

export const appTokenAdd = () => firstValue(userAppTokenAdd())

export const appTokenDelete = (id: string) => firstValue(userAppTokenDelete(id))

export const appTokenStartSession = (session: AppTokenSession) => firstValue(userAppTokenStartSession(session))
