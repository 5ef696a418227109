import type { AuthParameters } from './authParameters'
import type { Flags } from './flags'

/** All ways to sign in to the demo operator. */
const toAuthParameters = (endpoint: string): AuthParameters => ({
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

/**
 * The flags where no feature-flag service is set up, as with the demo operator, whose service answers at `endpoint`.
 * All others keep their defaults; `flags.ts` tells what each one does.
 */
export const localFlags = (endpoint: string): Partial<Flags> => ({
  ANALYTICS: true,
  CREDIT_CARD_INDICATOR: true,
  DOWNLOAD_TRANSLATION_FILE: true,
  FEATURE_nPVR: true,
  QEL_MOSAIC_ENABLED: true,
  ZAPPER_ENABLED: true,
  LOGIN_METHOD: 'LOGIN_FORM',
  LOGIN_FORM_TYPE: 'OTT',
  AUTH_PARAMS: toAuthParameters(endpoint),
  epgCacheChannelPerDay: 300,
  persistCachingTtl: 3_600_000,
  keyboardsStaticPath: 'assets/smart/keyboards/',
})
