import type { FocusWrapperOptions } from './FocusWrapperOptions'
import { focusRegistry } from './focusRegistry'

interface BackPress {
  isFocused: boolean
  screenName: string
  options?: FocusWrapperOptions | undefined
}

/** Holds a Back press until the first focus, if the screen has anything to focus. */
const holdBackPress = (screenName: string): boolean => {
  // A second press isn't held.
  const isHeld = !focusRegistry.getShouldFireBackAfterFocus() && focusRegistry.canReceiveFocus(screenName)
  focusRegistry.setShouldFireBackAfterFocus(isHeld)
  return isHeld
}

/** Back leads to the screen's default element first and then out. Returns whether the press is consumed. */
export const withFocusBackHandler = ({ isFocused, screenName, options = {} }: BackPress): boolean => {
  if (!isFocused) return false
  if (options.customBackHandler) return options.customBackHandler()
  if (!focusRegistry.hasHadFocus(screenName)) return holdBackPress(screenName)
  if (options.disableDefaultBackHandler) return false

  options.extendPreDefaultBackHandler?.()
  const around = options.extendPostDefaultBackHandler
  if (focusRegistry.isCurrentFocusableDefault() || !focusRegistry.canFocusDefault(screenName)) {
    around?.preResetHistory?.()
    focusRegistry.removeFocusableScreenHistory(screenName)
    around?.postResetHistory?.()
    return false
  }
  around?.preResetFocus?.()
  focusRegistry.setFocusToDefault(screenName)
  around?.postResetFocus?.()
  return true
}
