import { RevudaClientUtils } from '../../../service-client/core/RevudaClientUtils'
import { featureEnabler } from './featureEnabler'

/** The flag "AUTH_PARAMS": where and how the operator signs viewers in. */
export interface AuthParameters {
  /** The sign-in page. */
  oauthBaseUrl?: string
  /** The authorization server. The two paths follow it. */
  oAuthEndpoint?: string
  authTokenPath?: string
  authDevicePath?: string
  oAuthClientId?: string
  oAuthClientSecret?: string
  oAuthScope?: string
  oAuthResponseType?: string
  /** The grant type of the device-code flow. */
  oAuthGrantType?: string
  oAuthRedirectUri?: string
  oAuthCodeChallengeMethod?: string
  /** Takes a user name and a password for the operator's own token. */
  plainAuthorizationEndpoint?: string
  /** The service name sent to `plainAuthorizationEndpoint`. */
  BreloAuthServiceParam?: string
}

export const authParameters = () => featureEnabler.variation('AUTH_PARAMS')

export interface PreparedSignIn {
  codeChallenge: string
  /** Where the sign-in page sends the viewer back to. */
  authUrl: string
}

export const buildSignInAddress = ({ codeChallenge, authUrl }: PreparedSignIn) => {
  const parameters = authParameters()
  const query = {
    response_type: parameters.oAuthResponseType,
    client_id: parameters.oAuthClientId,
    redirect_uri: authUrl,
    code_challenge: codeChallenge,
    code_challenge_method: parameters.oAuthCodeChallengeMethod,
    scope: parameters.oAuthScope,
  }
  const given = Object.entries(query).filter(([, value]) => value !== undefined)
  return RevudaClientUtils.buildUrl(parameters.oauthBaseUrl ?? '', Object.fromEntries(given))
}
