import { useState } from 'react'
import { View } from 'react-native'
import { FocusableGroups } from '@/focus/FocusableGroups'
import { COMMON_MODAL_BUTTONS } from '@/focus/knownFocusables'
import { withFocus } from '@/focus/withFocus'
import { i18n } from '@/localization/i18n'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { FastText } from '@/ui/FastText'
import { font600 } from '@/ui/fonts'
import { styleHelpers } from '@/ui/styleHelpers'
import { getSettingsTheme } from '@/ui/theme/screenThemes'
import { PopupContainerNoModal } from '@/widgets/popups/PopupContainerNoModal'
import { ConfirmButtons, getConfirmButtonStyle } from '../parts/ConfirmButtons'
import { getPopupTextStyles } from '../parts/getPopupTextStyles'
import { signOut } from './signOut'

const group = FocusableGroups.offlineModalButtons

export const useLogoutModal = () => {
  const [isBusy, setIsBusy] = useState(false)
  // Read once: the sign-out replaces the page tree while the popup is still shown.
  const [theme] = useState(getSettingsTheme)
  const { titleStyle, textStyle: subTitleStyle } = getPopupTextStyles(theme, font600)
  return {
    isBusy,
    theme,
    titleStyle,
    subTitleStyle,
    containerStyle: getConfirmButtonStyle(theme),
    textStyle: font600(theme.fontSize, theme.btnTextColor),
    backFocusableId: { group, id: COMMON_MODAL_BUTTONS.back },
    confirmFocusableId: { group, id: COMMON_MODAL_BUTTONS.confirm },
    onClose: () => {
      if (!isBusy) navigationServices.goBack()
    },
    onLogout: () => {
      if (isBusy) return
      setIsBusy(true)
      signOut()
    },
  }
}

const Confirmation = () => {
  const modal = useLogoutModal()
  return (
    <PopupContainerNoModal theme={modal.theme}>
      <View style={styleHelpers.flexOneCentered}>
        <FastText style={modal.titleStyle}>{i18n.t('page.Settings.LogoutModal.title')}</FastText>
        <FastText style={modal.subTitleStyle}>{i18n.t('page.Settings.LogoutModal.subTitle')}</FastText>
      </View>
      <ConfirmButtons
        theme={modal.theme}
        containerStyle={modal.containerStyle}
        textStyle={modal.textStyle}
        isBusy={modal.isBusy}
        back={{
          title: i18n.t('page.Settings.LogoutModal.back'),
          focusableId: modal.backFocusableId,
          onPress: modal.onClose,
        }}
        confirm={{
          title: i18n.t('page.Settings.LogoutModal.yesLogout'),
          focusableId: modal.confirmFocusableId,
          onPress: modal.onLogout,
        }}
      />
    </PopupContainerNoModal>
  )
}

export const LogoutModal = withFocus(Confirmation, Screens.LogoutModal, {
  disableDefaultBackHandler: true,
  isModal: true,
})
