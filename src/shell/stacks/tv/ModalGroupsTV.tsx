import { getRouteId } from '../../../navigation/getRouteId'
import { Screens } from '../../../navigation/Screens'
import {
  commonScreenPopupOptions,
  modalWithoutAnimationScreenOptions,
  transparentModalWithoutAnimationScreenOptions,
} from '../../../navigation/screenOptions'
import { isAndroidTV } from '../../../platform/device'
import { Group, Screen } from '../Stack'

/** The main stack's transparent modals, opaque modals and popups. */
export const ModalGroupsTV = () => (
  <Group>
    <Group screenOptions={transparentModalWithoutAnimationScreenOptions}>
      <Screen
        name={Screens.DeleteDeviceModalScreen}
        getComponent={() =>
          require('../../../screens/profile/devices/removal/DeleteDeviceModalScreenTV').DeleteDeviceModalScreenTV
        }
      />
      <Screen
        name={Screens.DeviceRemovalFrequencyModal}
        getComponent={() =>
          require('../../../screens/profile/devices/removal/DeviceRemovalFrequencyModal').DeviceRemovalFrequencyModal
        }
      />
      <Screen
        name={Screens.LogoutModal}
        getComponent={() => require('../../../screens/profile/logout/LogoutModal').LogoutModal}
      />
      <Screen name={Screens.ExitPopup} getComponent={() => require('../../../screens/exit/ExitPopup').ExitPopup} />
      {isAndroidTV && (
        <Screen
          name={Screens.DigitalWizardModal}
          getId={getRouteId}
          getComponent={() => require('../../../screens/digits/DigitalWizardModal').DigitalWizardModal}
        />
      )}
    </Group>
    <Group screenOptions={modalWithoutAnimationScreenOptions}>
      <Screen
        name={Screens.DetailsScreenOverlay}
        getId={getRouteId}
        getComponent={() => require('../../../screens/details/DetailsScreen').DetailsScreenTV}
      />
      <Screen
        name={Screens.PlayerRecordButtonsOverlay}
        getComponent={() =>
          require('../../../screens/details/record/PlayerRecordButtonsOverlay').PlayerRecordButtonsOverlay
        }
      />
    </Group>
    <Group screenOptions={commonScreenPopupOptions}>
      <Screen
        name={Screens.ProfileSelectLanguagePopup}
        getComponent={() =>
          require('../../../screens/profile/languages/tv/ProfileSelectLanguagePopup').ProfileSelectLanguagePopup
        }
      />
      <Screen
        name={Screens.EnterPinPopup}
        getComponent={() => require('../../../screens/enterPin/tv/EnterPinPopupTV').EnterPinPopupTV}
      />
      <Screen
        name={Screens.DialogPopup}
        getComponent={() => require('../../../screens/dialog/DialogPopupTV').DialogPopupTV}
      />
    </Group>
  </Group>
)
