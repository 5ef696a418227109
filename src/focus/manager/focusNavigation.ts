import { isTV } from '@/platform/device'
import { EMPTY_FOCUSABLE_CREDENTIALS } from '../knownFocusables'
import { focusManager } from './FocusManager'

interface FocusNavigation {
  navCallback: () => void
  isToModal?: boolean | undefined
  isBackFromModal?: boolean | undefined
}

/**
 * Calls `navCallback`, and records the change of screen for the older focus manager, which nothing reads. Navigate without
 * it: it stays for callers outside.
 */
export const focusNavigation = ({ navCallback, isToModal, isBackFromModal }: FocusNavigation): void => {
  if (isTV) {
    if (isToModal) {
      focusManager.setPreModalCredentials(focusManager.getCurrentFocusedCredentials())
    } else if (isBackFromModal) {
      focusManager.setCurrentFocusedCredentials(focusManager.getPreModalCredentials())
      focusManager.setPreModalCredentials(EMPTY_FOCUSABLE_CREDENTIALS)
    } else {
      focusManager.setDefaultFocusable(EMPTY_FOCUSABLE_CREDENTIALS)
    }
  }
  navCallback()
}
