import { removeFocusableScreenHistory } from '@/focus/focusRegistry'
import { navigationServices } from './navigationServices'

/** Goes back, and forgets where the focus was: the next visit starts at the screen's default. */
export const leaveScreen = (): void => {
  removeFocusableScreenHistory()
  navigationServices.goBack()
}
