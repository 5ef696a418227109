import { navigationServices } from '@/navigation/navigationServices'
import { isInBlockedScreens, POPUPS } from '@/navigation/screenLists'
import { sessionStore } from './sessionStore'

/** For a key that leads elsewhere. Below the next screen the popup would go on waiting, and keep the keys from it. */
export const closePinPopup = (): void => {
  if (!isInBlockedScreens(POPUPS)) return
  sessionStore.pinCheckInProgress = false
  navigationServices.goBack()
}
