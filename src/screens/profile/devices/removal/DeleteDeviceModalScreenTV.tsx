import { type EnrichedDevice, UIDAPresentationTypeEnum } from '@integration'
import { FocusableGroups } from '@/focus/FocusableGroups'
import { COMMON_MODAL_BUTTONS } from '@/focus/knownFocusables'
import { withFocus } from '@/focus/withFocus'
import { i18n } from '@/localization/i18n'
import { navigationServices } from '@/navigation/navigationServices'
import { useRouteParams } from '@/navigation/useRouteParams'
import { FullScreenSpinner } from '@/ui/FullScreenSpinner'
import type { Theme } from '@/ui/theme/Theme'
import { PopupContainerNoModal } from '@/widgets/popups/PopupContainerNoModal'
import { fireProfileEvent } from '../../focus/profileEvents'
import { getProfileSectionTheme } from '../../getProfileSectionTheme'
import { ConfirmButtons, getConfirmButtonStyle } from '../../parts/ConfirmButtons'
import { PopupTypesEnum, ProfileEventsEnum } from '../../profileEnums'
import { DeleteDeviceInfoTV } from './DeleteDeviceInfo'
import { useDeviceRemoval } from './useDeviceRemoval'

const group = FocusableGroups.deleteDeviceModalButtons

const onBack = (): void => {
  navigationServices.goBack()
  fireProfileEvent({ key: ProfileEventsEnum.POPUP_CLOSED, popupType: PopupTypesEnum.DELETE_DEVICE })
}

export const useDeleteDeviceModal = (device: EnrichedDevice, theme: Theme) => {
  const { isRemoving, onDelete } = useDeviceRemoval(device)
  return {
    isRemoving,
    buttonStyle: getConfirmButtonStyle(theme),
    back: {
      title: i18n.t('page.DeleteDevice.back'),
      focusableId: { group, id: COMMON_MODAL_BUTTONS.back },
      onPress: onBack,
    },
    confirm: {
      title: i18n.t('page.DeleteDevice.yesDelete'),
      focusableId: { group, id: COMMON_MODAL_BUTTONS.confirm },
      onPress: onDelete,
    },
  }
}

const Confirmation = () => {
  const { device } = useRouteParams<'DeleteDeviceModalScreen'>()
  const theme = getProfileSectionTheme(UIDAPresentationTypeEnum.devices)
  const { isRemoving, buttonStyle, back, confirm } = useDeleteDeviceModal(device, theme)
  return (
    <>
      <PopupContainerNoModal theme={theme} onRequestClose={onBack}>
        <DeleteDeviceInfoTV device={device} theme={theme} />
        <ConfirmButtons theme={theme} containerStyle={buttonStyle} back={back} confirm={confirm} />
      </PopupContainerNoModal>
      {isRemoving && <FullScreenSpinner theme={theme} />}
    </>
  )
}

export const DeleteDeviceModalScreenTV = withFocus(Confirmation, 'DeleteDeviceModalScreenTV', {
  isModal: true,
  disableDefaultBackHandler: true,
})
