import { setSignInSettings } from '../../integration'
import { settings } from './settings'

/** Hands the integration layer what only this operator's sign-ins need. */
export const initSignIn = (): void => {
  const { SILENT_LOGIN_SECRET, MIGRATION_SECRET, USERNAME_PASSWORD_SERVICE_URL } = settings
  setSignInSettings({ SILENT_LOGIN_SECRET, MIGRATION_SECRET, USERNAME_PASSWORD_SERVICE_URL })
}
