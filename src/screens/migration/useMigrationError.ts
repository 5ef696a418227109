import { appStore } from '@integration'
import { useRef, useState } from 'react'
import { ErrorType } from '@/errors/ErrorType'
import { errorStore } from '@/errors/errorStore'
import { FocusableGroups } from '@/focus/FocusableGroups'
import { i18n } from '@/localization/i18n'
import { navigateToAfterAuthenticationLost } from '@/navigation/navigateToAfterAuthenticationLost'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { isAndroid, isLauncher } from '@/platform/device'
import { openLink } from '@/platform/links/openLink'
import { QelAndroidLauncherLibrary } from '@/platform/nativeModules/QelAndroidLauncherLibrary'
import { logout } from '../authentication/logout'

export type MigrationErrorButtonType = 'logout' | 'legacyApp' | 'settings'

interface MigrationErrorButton {
  type: MigrationErrorButtonType
  title: string | undefined
  onPress: () => void
  isBusy?: boolean
  disabled?: boolean
}

const focusableIds = (type: MigrationErrorButtonType) => ({ group: FocusableGroups.migrationErrorButtons, id: type })

const reportFailure = () => errorStore.addError({ type: ErrorType.ActionCanNotBeCompleted })

const openStorePage = () =>
  openLink(isAndroid ? appStore.dms?.openGoogleStore : appStore.dms?.openAppStore, reportFailure)

const signOut = async () => {
  await logout()
  errorStore.clearErrors(ErrorType.Migration)
  // Only the main stack leaves for the sign-in by itself.
  if (navigationServices.getCurrentScreen() === Screens.MigrationErrorScreen) navigateToAfterAuthenticationLost()
}

export const useMigrationError = () => {
  const [isBusy, setIsBusy] = useState(false)
  const isSigningOut = useRef(false)

  const finish = () => {
    isSigningOut.current = false
    setIsBusy(false)
  }

  /** Returns true, so that it can serve as a Back handler. */
  const onLogout = (): boolean => {
    if (isSigningOut.current) return true
    isSigningOut.current = true
    setIsBusy(true)
    signOut().then(finish, finish)
    return true
  }

  const openLegacyApp = async () => {
    await openLink(isAndroid ? appStore.dms?.openAndroidLegacyApp : appStore.dms?.openAppleLegacyApp, openStorePage)
    onLogout()
  }

  const logoutButton: MigrationErrorButton = {
    type: 'logout',
    title: i18n.t('page.MigrationError.logoutButton'),
    onPress: onLogout,
    isBusy,
  }
  const otherButton = (type: 'legacyApp' | 'settings', open: () => unknown): MigrationErrorButton => ({
    type,
    title: i18n.t(`page.MigrationError.${type}Button`),
    onPress: () => isBusy || open(),
    disabled: isBusy,
  })

  const requestFocusByType: MigrationErrorButtonType = isLauncher() ? 'logout' : 'legacyApp'
  const buttons = isLauncher()
    ? [logoutButton, otherButton('settings', () => QelAndroidLauncherLibrary?.openSettings())]
    : [otherButton('legacyApp', openLegacyApp), logoutButton]

  return { buttons, onLogout, requestFocusByType, focusableIds }
}
