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
  <Group screenOptions={transparentModalWithAnimationScreenOptions}></Group>
)

export const TransparentModalsWithoutAnimation = () => (
  <Group screenOptions={transparentModalWithoutAnimationScreenOptions}></Group>
)

export const ModalsWithoutAnimation = () => <Group screenOptions={modalWithoutAnimationScreenOptions}></Group>

export const TransparentModals = () => (
  <Group>
    <Group screenOptions={transparentModalScreenOptions}></Group>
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
