import { FocusableGroups } from '@/focus/FocusableGroups'
import { COMMON_MODAL_BUTTONS } from '@/focus/knownFocusables'

const group = FocusableGroups.errorModalButtons

export const errorButtonIds = {
  back: { group, id: COMMON_MODAL_BUTTONS.back },
  tryAgain: { group, id: COMMON_MODAL_BUTTONS.tryAgain },
  devtools: { group, id: 'devtools' },
  goOffline: { group, id: COMMON_MODAL_BUTTONS.goOffline },
}
