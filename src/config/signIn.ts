import { setSignInSettings } from '@integration'
import { settings } from './settings'

/** Passes the operator's sign-in settings to the integration layer. */
export const initSignIn = (): void => {
  const { SILENT_LOGIN_SECRET, MIGRATION_SECRET, USERNAME_PASSWORD_SERVICE_URL } = settings
  setSignInSettings({ SILENT_LOGIN_SECRET, MIGRATION_SECRET })
  if (USERNAME_PASSWORD_SERVICE_URL) setSignInSettings({ USERNAME_PASSWORD_SERVICE_URL })
}
