import { firstValue } from '../../../foundation/client/firstValue'
import { qelUpdateConfig } from '../../../foundation/client/QeLConfig'
import { QelError } from '../../../foundation/errors/QelError'
import { type LoginRecord, loginByAccessToken } from '../ottUser'
import { toQelError } from './toQelError'

/** Signs in with an access token that the viewer's other device has obtained. */
export const pinLogin = async (accessToken: string, { partnerId, udid }: LoginRecord) => {
  const login = await firstValue(loginByAccessToken(partnerId, udid, accessToken))
  if (login instanceof Error) throw toQelError(login)
  if (!login) throw new QelError('The service signed nobody in')
  qelUpdateConfig({ zs: login.zs })
  return { zs: login.zs, username: login.username }
}
