import { i18n } from '@/localization/i18n'
import { DialogCallbackId } from '@/navigation/DialogCallbackId'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { useBackAndConfirm } from '@/navigation/useBackAndConfirm'
import { COLORS } from '@/ui/colors'
import type { Theme } from '@/ui/theme/Theme'
import { PanelRow } from '../mobile/PanelRow'
import { signOut } from './signOut'

export const PROFILE_SCREEN_LOG_OUT_KEY = 'page.Settings.logout'
export const PROFILE_SCREEN_LOG_OUT_ID = 'profileScreenLogout'

const CONFIRMATION = { id: DialogCallbackId.restart, onConfirm: signOut }

const askToLogOut = () =>
  navigationServices.navigate(Screens.DialogPopup, {
    title: i18n.t(PROFILE_SCREEN_LOG_OUT_KEY),
    body: i18n.t('page.Settings.LogoutModal.subTitle'),
    buttons: [
      {
        id: PROFILE_SCREEN_LOG_OUT_ID,
        title: i18n.t(PROFILE_SCREEN_LOG_OUT_KEY),
        color: COLORS.dangerColor,
        titleColor: COLORS.grayscale6,
        callbackId: CONFIRMATION.id,
      },
    ],
  })

/** Phones and tablets. While it is mounted, every dialog button with the restart id signs the viewer out. */
export const LogoutView = ({ theme }: { theme: Theme }) => {
  useBackAndConfirm(CONFIRMATION)
  return <PanelRow title={i18n.t(PROFILE_SCREEN_LOG_OUT_KEY)} theme={theme} onPress={askToLogOut} />
}
