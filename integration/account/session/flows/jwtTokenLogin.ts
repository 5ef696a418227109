import { firstValue } from '../../../foundation/client/firstValue'
import { qelUpdateConfig } from '../../../foundation/client/QeLConfig'
import { type LoginRecord, userLoginWithExtraParams } from '../ottUser'
import { signInSettings } from '../signInSettings'
import { requireSession } from './requireSession'
import { toQelError } from './toQelError'

/** Signs in with the operator's token and the service that the viewer chose. */
export const jwtTokenLogin = async (
  login: LoginRecord,
  jwt: string,
  brandId: number,
  _deviceUdid: string,
  externalId: string,
) => {
  const { JWT_LOGIN_PLACEHOLDER: placeholder } = signInSettings()
  const reply = await firstValue(
    userLoginWithExtraParams({ ...login, username: placeholder, password: placeholder }, [
      { key: 'token', value: jwt },
      { key: 'loginType', value: 'accessToken' },
      { key: 'brandId', value: String(brandId) },
      { key: 'externalId', value: externalId },
    ]),
  )
  const { zs, user } = requireSession(reply instanceof Error ? toQelError(reply) : reply)
  qelUpdateConfig({ zs })
  return { zs, userData: user }
}
