import { getNow } from '../../../service-client/core/serviceTime'
import { QelError } from '../../foundation/errors/QelError'
import { ssoClientInvoke } from './ssoAdapter'

export interface AccessTokenPair {
  accessToken: string
  refreshToken: string
}

const MAX_REFRESHES = 2

/** The claims of a JSON Web Token. The signature isn't checked: the service does that. */
const readClaims = (token: string): { exp?: number } => {
  const payload = token.split('.')[1]
  if (!payload) throw new QelError('The access token is no JSON Web Token')
  return JSON.parse(atob(payload.replaceAll('-', '+').replaceAll('_', '/')))
}

/** True until the token expires; one without `exp` never does. */
export const isValidAccessToken = (token: string) => {
  const { exp } = readClaims(token)
  return exp === undefined || exp * 1000 >= getNow()
}

export const breloRefreshToken = async (
  accessToken: string,
  refreshToken: string,
  partnerId: number,
): Promise<AccessTokenPair> => {
  const { adapterData, message, code } = await ssoClientInvoke(partnerId, {
    intent: 'Refresh Token',
    adapterData: [
      { key: 'access_token', value: accessToken },
      { key: 'refresh_token', value: refreshToken },
    ],
  })
  if (!adapterData.access_token) throw new QelError(message || 'The operator renewed no access token', code)
  return { accessToken: adapterData.access_token, refreshToken: adapterData.refresh_token ?? '' }
}

/** The given pair while it is valid, else a renewed one. Every attempt sends the original pair, as the operator requires. */
export const getActualAccessToken = async (
  partnerId: number,
  accessToken: string,
  refreshToken: string,
): Promise<AccessTokenPair> => {
  let pair: AccessTokenPair = { accessToken, refreshToken }
  for (let refreshes = 0; refreshes < MAX_REFRESHES; refreshes++) {
    if (isValidAccessToken(pair.accessToken)) return pair
    pair = await breloRefreshToken(accessToken, refreshToken, partnerId)
  }
  return pair
}
