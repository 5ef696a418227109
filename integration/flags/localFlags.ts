import type { FlagValues } from './FeatureFlagClient'

/** The flags where no feature-flag service is set up, as with the demo operator. The others keep their defaults. */
export const localFlags: FlagValues = {
  ANALYTICS: true,
  FEATURE_nPVR: true,
  ZAPPER_ENABLED: true,
  /** Sign-in with e-mail and password, which needs no service beside the operator's. */
  LOGIN_METHOD: 'LOGIN_FORM',
  LOGIN_FORM_TYPE: 'OTT',
  OTT_LOGIN: true,
  /** Below the operator's static files. */
  keyboardsStaticPath: 'assets/smart/keyboards/',
}
