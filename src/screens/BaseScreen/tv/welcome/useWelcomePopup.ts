/*
 * Gathers what the welcome popup shows and does: the name from the user store, the tutorial's
 * asset id, and a handler for each button.
 */
import { appStore } from '@integration'
import { FocusableGroups } from '@/focus/FocusableGroups'
import { COMMON_MODAL_BUTTONS } from '@/focus/knownFocusables'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'

const focusableIds = {
  watchTutorial: { group: FocusableGroups.welcomePopup, id: COMMON_MODAL_BUTTONS.confirm },
  close: { group: FocusableGroups.welcomePopup, id: COMMON_MODAL_BUTTONS.back },
}

/** When the popup unmounts, its focus scope gives the focus to the page's default. */
export const useWelcomePopup = ({ onWelcomePopupClosed }: { onWelcomePopupClosed: () => void }) => {
  // The user may not be there yet. A missing first or last name counts as empty, and the trim
  // drops the space that would be left beside it.
  const user = appStore.userStore.userData
  const tutorialAssetId = appStore.dms?.tutorialVideoAssetId
  return {
    userFullName: `${user?.firstName ?? ''} ${user?.lastName ?? ''}`.trim(),
    tutorialAssetId,
    requestFocus: Boolean(tutorialAssetId),
    focusableIds,
    handleClose: onWelcomePopupClosed,
    onPlayPressed: () => {
      // The owner hears of the closing before the tutorial screen opens, so the popup isn't still
      // pending when the viewer comes back.
      onWelcomePopupClosed()
      navigationServices.navigate(Screens.TutorialScreen)
    },
  }
}
