import { getRouteId } from '../../../navigation/getRouteId'
import { Screens } from '../../../navigation/Screens'
import {
  commonScreenPopupOptions,
  modalWithoutAnimationScreenOptions,
  transparentModalWithoutAnimationScreenOptions,
} from '../../../navigation/screenOptions'
import { Group, Screen } from '../Stack'

/** The main stack's transparent modals, opaque modals and popups. */
export const ModalGroupsTV = () => (
  <Group>
    <Group screenOptions={transparentModalWithoutAnimationScreenOptions}>
      <Screen name={Screens.ExitPopup} getComponent={() => require('../../../screens/exit/ExitPopup').ExitPopup} />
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
