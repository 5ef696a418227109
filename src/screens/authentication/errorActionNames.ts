/** The names under which the session store reports failures of its sign-in methods. */
export const ERROR_ACTION_NAMES = {
  LOGIN_AUTH: 'LoginStore.loginOAuthUser',
  LOGIN_SSO: 'LoginStore.loginBySSOUsernameAndPassword',
  LOGIN_OTT: 'LoginStore.loginByOttUsernameAndPassword',
  LOGIN_RP: 'LoginStore.ssoResetPassword',
} as const

const { LOGIN_AUTH, LOGIN_OTT, LOGIN_SSO, LOGIN_RP } = ERROR_ACTION_NAMES

/**
 * Compares whole names, so a longer name that merely contains one of these doesn't match.
 */
export const isLoginFormError = (actionName: string): boolean =>
  [LOGIN_OTT, LOGIN_SSO, LOGIN_RP].some(name => name === actionName)

export const isExternalLoginError = (actionName: string): boolean => actionName === LOGIN_AUTH

/**
 * The text must equal the reported name exactly. useHandlePINLogic marks a request as failed only
 * through this test, so without a match the spinner would stay and no retry would be offered.
 */
export const isDeviceCodeError = (actionName: string): boolean => actionName === 'LoginStore.loginPin'

export const isServiceSelectionError = (actionName: string): boolean => actionName === 'ServicesStore.selectService'
