import type { AuthParameters } from './authParameters'

/** The flag "AUTH_PARAMS" where no feature-flag service is set up, as with the demo operator. */
export const localAuthParameters = (endpoint: string): AuthParameters => ({
  oauthBaseUrl: `${endpoint}/oauth/authorize`,
  oAuthEndpoint: endpoint,
  authTokenPath: '/oauth/token',
  authDevicePath: '/oauth/device',
  oAuthClientId: 'lumo',
  oAuthScope: 'viewer',
  oAuthResponseType: 'code',
  oAuthGrantType: 'urn:ietf:params:oauth:grant-type:device_code',
  oAuthRedirectUri: 'qel-rn://auth',
  oAuthCodeChallengeMethod: 'S256',
  plainAuthorizationEndpoint: `${endpoint}/operator/token`,
  BreloAuthServiceParam: 'lumo-television',
})
