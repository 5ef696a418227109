import { commonScreenPopupOptions } from '../../../navigation/screenOptions'
import { Group } from '../Stack'

/** The sign-in stack's own popups. */
export const ModalGroupsTV = () => <Group screenOptions={commonScreenPopupOptions}></Group>

/** The welcome screen comes first. */
export const TVAuthenticationStackGroup = () => <Group>{ModalGroupsTV()}</Group>
