import { Screens } from '../../../navigation/Screens'
import { commonScreenPopupOptions } from '../../../navigation/screenOptions'
import { Group, Screen } from '../Stack'
import { devtoolsRoutesTV } from './devtoolsRoutesTV'

/** The sign-in stack's own popups. */
export const ModalGroupsTV = () => (
  <Group screenOptions={commonScreenPopupOptions}>
    <Screen
      name={Screens.DialogPopup}
      getComponent={() => require('../../../screens/dialog/DialogPopupTV').DialogPopupTV}
    />
  </Group>
)

/** The welcome screen comes first. */
export const TVAuthenticationStackGroup = () => (
  <Group>
    {devtoolsRoutesTV}
    {ModalGroupsTV()}
  </Group>
)
