/*
 * Gathers what the TV page needs into one object: layout, focus managers, container styles and the
 * state of the welcome popup. Layout and focus are separate hooks that share only the link and
 * withMaxi.
 */
import { StyleSheet } from 'react-native'
import { rcuKeys } from '@/focus/keys/rcuKeys'
import { useFocusHandleRCU } from '@/focus/keys/useHandleRCU'
import { usePersistedString } from '@/platform/usePersistedString'
import { runState } from '@/stores/runState'
import { SCREEN_HEIGHT } from '@/widgets/TopMenu/constants'
import { useHandleDigitalWizardOpen } from '../../../digits/useHandleDigitalWizardOpen'
import type { BaseScreenProps } from '../../hooks/useBaseScreen'
import { useBaseScreenFocus } from './useBaseScreenFocus'
import { useBaseScreenLayout } from './useBaseScreenLayout/useBaseScreenLayout'

/**
 * The popup counts as shown only when the persisted string equals POPUP_HAS_SHOWN;
 * POPUP_HASNT_SHOWN is the default handed to usePersistedString. Another key would lose the
 * answers already stored.
 */
export const WELCOME_POPUP_CACHE_KEY = 'welcome_popup_appeared'
export const POPUP_HAS_SHOWN = 'shown'
export const POPUP_HASNT_SHOWN = ''

export const useBaseScreenTv = ({ link, withMaxi, backgroundColor, theme }: BaseScreenProps) => {
  const layout = useBaseScreenLayout({ withMaxi, link })
  const focusManagers = useBaseScreenFocus({ link, withMaxi })
  const [welcomePopup, setWelcomePopup] = usePersistedString(WELCOME_POPUP_CACHE_KEY, POPUP_HASNT_SHOWN)
  // Only the home page reacts to the Menu key. scrollToTop also forgets the focused rail, so rails
  // that change height afterwards leave the column at 0 until one is scrolled to again.
  useFocusHandleRCU(rcuKeys.RCU_MENU_KEY, layout.layoutHandlers.scrollToTop, { skip: link !== runState.homePageLink })
  useHandleDigitalWizardOpen()

  return {
    ...layout,
    ...focusManagers,
    containerStyle: [styles.container, { backgroundColor }],
    filledBackgroundViewStyle: [styles.belowFirstScreen, { backgroundColor: theme.backgroundColor }],
    welcomePopupShown: welcomePopup === POPUP_HAS_SHOWN,
    onWelcomePopupClosed: () => setWelcomePopup(POPUP_HAS_SHOWN),
  }
}

const styles = StyleSheet.create({
  container: { flex: 1, overflow: 'hidden' },
  // Starts a pixel early, against a seam, and reaches past the end of a short page.
  belowFirstScreen: { position: 'absolute', top: SCREEN_HEIGHT - 1, bottom: -SCREEN_HEIGHT, left: 0, right: 0 },
})
