import { firstValue } from '../../../foundation/client/firstValue'
import { qelUpdateConfig } from '../../../foundation/client/QeLConfig'
import { QelError } from '../../../foundation/errors/QelError'
import { type AuthorizationCode, getOAuthToken } from '../oAuth'
import { type LoginRecord, userLoginWithExtraParams } from '../ottUser'
import { signInSettings } from '../signInSettings'
import { requireSession } from './requireSession'

/** Signs in with the code that the operator's sign-in page gave. */
export const oAuthLogin = async (authorization: AuthorizationCode, login: LoginRecord) => {
  const tokens = await firstValue(getOAuthToken(authorization))
  if (!tokens?.accessToken) throw new QelError('The sign-in page gave no access token')
  const { TOKEN_LOGIN_PLACEHOLDER: placeholder } = signInSettings()
  const reply = await firstValue(
    userLoginWithExtraParams({ ...login, username: placeholder, password: placeholder }, [
      { key: 'loginType', value: 'accessToken' },
      { key: 'accessToken', value: tokens.accessToken },
    ]),
  )
  const { zs, user } = requireSession(reply)
  qelUpdateConfig({ zs })
  return { ...tokens, zs, userData: user }
}
