/** Values that each build gets from its operator. */
export interface SignInSettings {
  /**
   * Salts of the PIN that signs a box in by its id, for operators whose configuration names no login type. They are
   * digested and never sent, shown or logged; without its salt that kind of sign-in is off.
   */
  SILENT_LOGIN_SECRET?: string
  MIGRATION_SECRET?: string
  /** Names the operator's service to its sign-in server when the flags don't. */
  USERNAME_PASSWORD_SERVICE_URL: string
  /** Sent as user name and password with token logins, where the service requires but ignores both. */
  TOKEN_LOGIN_PLACEHOLDER: string
  JWT_LOGIN_PLACEHOLDER: string
}

let current: SignInSettings = {
  USERNAME_PASSWORD_SERVICE_URL: 'http://operator.example/mobile-applications',
  TOKEN_LOGIN_PLACEHOLDER: '00000',
  JWT_LOGIN_PLACEHOLDER: 'USER',
}

export const signInSettings = () => current

/** The application sets its build's values before the boot. */
export const setSignInSettings = (settings: Partial<SignInSettings>) => {
  current = { ...current, ...settings }
}
