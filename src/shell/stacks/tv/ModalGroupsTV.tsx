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
    <Group screenOptions={transparentModalWithoutAnimationScreenOptions}></Group>
    <Group screenOptions={modalWithoutAnimationScreenOptions}></Group>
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
