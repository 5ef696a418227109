import type { FocusWrapperOptions } from './FocusWrapperOptions'
import { focusRegistry } from './focusRegistry'

interface BackPress {
  isFocused: boolean
  screenName: string
  options?: FocusWrapperOptions | undefined
}

/** A press before the first focus waits for it, where there is something to wait for. */
const holdBackPress = (screenName: string): boolean => {
  // Pressing again tells that the viewer won't wait.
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
