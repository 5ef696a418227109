/** Names of the flags that choose how viewers sign in. */
export enum LOGIN_FEATURES {
  LOGIN_METHOD = 'LOGIN_METHOD',
  LOGIN_FORM_TYPE = 'LOGIN_FORM_TYPE',
  SILENT_LOGIN = 'SILENT_LOGIN',
}

export enum LOGIN_METHOD {
  /** User name and password, typed into a form. */
  LOGIN_FORM = 'LOGIN_FORM',
  /** A code on the screen that the viewer enters on another device. */
  PIN_LOGIN = 'PIN_LOGIN',
  /** The operator's sign-in page, in a browser. */
  EXTERNAL_LOGIN = 'EXTERNAL_LOGIN',
}

/** Who checks the form. */
export enum LOGIN_FORM_TYPE {
  /** The operator's own sign-in server; the viewer then chooses one of their services. */
  SSO = 'SSO',
  OTT = 'OTT',
}

/** The key of a sign-in method in `LoginStore.loginFlowMap`. */
export const makeKey = (
  method: `${LOGIN_METHOD}` | (string & {}),
  formType: `${LOGIN_FORM_TYPE}` | (string & {}) = LOGIN_FORM_TYPE.OTT,
) => `${method}+${formType}`
