import { getRouteId } from '../../../navigation/getRouteId'
import { Screens } from '../../../navigation/Screens'
import {
  commonScreenPopupOptions,
  modalWithoutAnimationScreenOptions,
  transparentModalScreenOptions,
  transparentModalWithAnimationScreenOptions,
  transparentModalWithoutAnimationScreenOptions,
} from '../../../navigation/screenOptions'
import { Group, Screen } from '../Stack'

export const TransparentModalsWithAnimation = () => (
  <Group screenOptions={transparentModalWithAnimationScreenOptions}>
    <Screen
      name={Screens.DetailsRecordButtonsModal}
      getComponent={() =>
        require('../../../screens/details/record/DetailsRecordButtonsModal').DetailsRecordButtonsModal
      }
    />
  </Group>
)

export const TransparentModalsWithoutAnimation = () => (
  <Group screenOptions={transparentModalWithoutAnimationScreenOptions}>
    <Screen
      name={Screens.DeleteDeviceModalScreen}
      getComponent={() =>
        require('../../../screens/profile/devices/removal/DeleteDeviceModalScreenMobile').DeleteDeviceModalScreenMobile
      }
    />
    <Screen
      name={Screens.DeviceRemovalFrequencyModal}
      getComponent={() =>
        require('../../../screens/profile/devices/removal/DeviceRemovalFrequencyModal').DeviceRemovalFrequencyModal
      }
    />
    <Screen
      name={Screens.PlayerRecordButtonsOverlay}
      getComponent={() =>
        require('../../../screens/details/record/PlayerRecordButtonsOverlay').PlayerRecordButtonsOverlay
      }
    />
  </Group>
)

export const ModalsWithoutAnimation = () => (
  <Group screenOptions={modalWithoutAnimationScreenOptions}>
    <Screen
      name={Screens.DetailsScreenOverlay}
      getId={getRouteId}
      getComponent={() => require('../../../screens/details/DetailsScreen').DetailsScreenMobile}
    />
  </Group>
)

export const TransparentModals = () => (
  <Group>
    <Group screenOptions={transparentModalScreenOptions}>
      <Screen
        name={Screens.SeasonSelectModal}
        getComponent={() => require('../../../screens/details/mobile/episodes/SeasonSelectModal').SeasonSelectModal}
      />
    </Group>
    <Group screenOptions={commonScreenPopupOptions}>
      <Screen
        name={Screens.EnterPinPopup}
        getComponent={() => require('../../../screens/enterPin/mobile/EnterPinPopupMobile').EnterPinPopupMobile}
      />
      <Screen
        name={Screens.DialogPopup}
        getComponent={() => require('../../../screens/dialog/DialogPopupMobile').DialogPopupMobile}
      />
    </Group>
  </Group>
)

export const MobileModalGroups = () => (
  <Group>
    {TransparentModalsWithAnimation()}
    {TransparentModalsWithoutAnimation()}
    {ModalsWithoutAnimation()}
    {TransparentModals()}
  </Group>
)
