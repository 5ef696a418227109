import {
  commonScreenPopupOptions,
  modalWithoutAnimationScreenOptions,
  transparentModalScreenOptions,
  transparentModalWithAnimationScreenOptions,
  transparentModalWithoutAnimationScreenOptions,
} from '../../../navigation/screenOptions'
import { Group } from '../Stack'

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
    <Group screenOptions={commonScreenPopupOptions}></Group>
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
