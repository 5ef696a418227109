import type { FocusChoice } from './createFocusChoice'
import type { FocusHistory } from './createFocusHistory'
import { type FocusScreen, type FocusScreens, nameOf } from './createFocusScreens'
import type { OkShield } from './createOkShield'
import type { FocusLayer } from './FocusLayer'
import type { FocusPort } from './port/FocusPort'

interface FrontScreenOptions {
  screens: FocusScreens
  history: FocusHistory
  choice: FocusChoice
  port: FocusPort
  okShield: OkShield
}

/** Follows what is in front: a screen, a popup over it, or a scope that covers all screens. */
export const createFrontScreen = ({ screens, history, choice, port, okShield }: FrontScreenOptions) => {
  const { state, recordOf, openRecord, closeRecord } = screens
  let navigatedScreen: FocusScreen
  /** The keys of the scopes that cover all screens, topmost last. */
  let covers: string[] = []
  let refreshFocusOnNextScreen = false

  const comeToFront = (screen: FocusScreen, historyEnabled: boolean): void => {
    state.currentScreen = screen
    history.awaitFirstFocus(screen, historyEnabled)
    okShield.raise()
  }

  const handleScreenFocus = (screen: string, historyEnabled: boolean): boolean => {
    if (screen === navigatedScreen) return false
    navigatedScreen = screen
    // It was for the previous screen.
    state.isBackHeld = false
    if (covers.length > 0) return true

    comeToFront(screen, historyEnabled)
    port.leaveCoveredView()
    if (refreshFocusOnNextScreen) screens.fireFocusEvent('REFRESH_FOCUS')
    refreshFocusOnNextScreen = false
    return true
  }

  const handleScreenMount = (screen: string): void => {
    if (recordOf(screen)) return
    // A second instance starts afresh; the first keeps its position in its own record.
    if (recordOf(nameOf(screen))) history.forgetName(screen)
    openRecord(screen)
  }

  const handleScreenUnmount = (screen: string, isModal = false): void => {
    closeRecord(screen)
    if (isModal) refreshFocusOnNextScreen = true
  }

  /** Puts a popup over its screen: until it closes, arrows stay inside it. Returns the function that closes it. */
  const openPopup = (popup: FocusLayer): (() => void) => {
    recordOf(popup.screen)?.popups.push(popup)
    port.leaveCoveredView()
    okShield.raise()
    return () => {
      recordOf(popup.screen)?.closePopup(popup)
      if (popup.screen !== state.currentScreen) return
      okShield.raise()
      choice.restoreFocus()
    }
  }

  /**
   * Makes a scope outside all screens the current screen, whatever the navigation opens meanwhile. Returns the function
   * that gives the focus back.
   */
  const coverScreens = (cover: string): (() => void) => {
    openRecord(cover)
    covers.push(cover)
    state.currentScreen = cover
    port.leaveCoveredView()
    okShield.raise()
    return () => {
      closeRecord(cover)
      history.forgetName(cover)
      covers = covers.filter(other => other !== cover)
      if (state.currentScreen !== cover) return
      const below = covers.at(-1) ?? navigatedScreen
      comeToFront(below, recordOf(below)?.lastFocusedId !== undefined)
      choice.restoreFocus()
    }
  }

  return { handleScreenMount, handleScreenFocus, handleScreenUnmount, openPopup, coverScreens }
}
