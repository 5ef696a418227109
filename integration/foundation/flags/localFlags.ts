import type { AuthParameters } from './authParameters'
import type { FlagValues } from './FeatureFlagClient'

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
 * All others keep their defaults.
 */
export const localFlags = (endpoint: string): FlagValues => ({
  ANALYTICS: true,
  CREDIT_CARD_INDICATOR: true,
  FEATURE_nPVR: true,
  QEL_MOSAIC_ENABLED: true,
  ZAPPER_ENABLED: true,
  /** A form for e-mail and password. "PIN_LOGIN" shows a code to enter on another device. */
  LOGIN_METHOD: 'LOGIN_FORM',
  /** The service itself checks the form; "SSO" asks the operator's own sign-in server. */
  LOGIN_FORM_TYPE: 'OTT',
  AUTH_PARAMS: toAuthParameters(endpoint),
  /** How many days of the guide stay in memory, counting each channel's. The default keeps none. */
  epgCacheChannelPerDay: 300,
  /** Milliseconds. With the default of 0, neither channel lists nor the guide are stored. */
  persistCachingTtl: 3_600_000,
  /** Below the operator's static files. */
  keyboardsStaticPath: 'assets/smart/keyboards/',
})
