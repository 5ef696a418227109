import { authParameters, CODE_VERIFIER_MS } from '@integration'
import { cacheService } from '@/platform/cacheService'
import { appLinks } from '@/platform/links/appLinks'
import { createPkcePair } from './createPkcePair'

/** The address of the operator's sign-in page. Stores the verifier that the session store needs when a code returns. */
export const configureExtAuthLink = (): string => {
  const parameters = authParameters()
  const { codeVerifier, codeChallenge } = createPkcePair(parameters.oAuthCodeChallengeMethod)
  void cacheService.setItem('codeVerifier', codeVerifier, CODE_VERIFIER_MS)
  const query = Object.entries({
    response_type: parameters.oAuthResponseType,
    client_id: parameters.oAuthClientId,
    redirect_uri: appLinks.signInRedirectAddress,
    code_challenge: codeChallenge,
    code_challenge_method: parameters.oAuthCodeChallengeMethod,
    scope: parameters.oAuthScope,
  }).map(([name, value = '']) => `${name}=${value}`)
  return encodeURI(`${parameters.oauthBaseUrl ?? ''}?${query.join('&')}`)
}
