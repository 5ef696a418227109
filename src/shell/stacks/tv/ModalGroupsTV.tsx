import {
  commonScreenPopupOptions,
  modalWithoutAnimationScreenOptions,
  transparentModalWithoutAnimationScreenOptions,
} from '../../../navigation/screenOptions'
import { Group } from '../Stack'

/** The main stack's transparent modals, opaque modals and popups. */
export const ModalGroupsTV = () => (
  <Group>
    <Group screenOptions={transparentModalWithoutAnimationScreenOptions}></Group>
    <Group screenOptions={modalWithoutAnimationScreenOptions}></Group>
    <Group screenOptions={commonScreenPopupOptions}></Group>
  </Group>
)
