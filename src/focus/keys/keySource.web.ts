import { pressBack } from '@/platform/back/backButton.web'
import { catchBrowserBack } from '@/platform/back/catchBrowserBack'
import { isTV, isTVOS } from '@/platform/device'
import { keyRouting } from '@/platform/nativeModules/keyRouting'
import { runningNavigation } from '@/stores/runningNavigation'
import { browserFocus } from '../browser/BrowserFocus'
import type { FocusTarget } from '../browser/FocusTarget'
import { arrows, toRemoteKey } from '../browser/keyboard'
import { findTextTaker, getTypedCharacter } from '../browser/letterKeys'
import { isTextField } from '../browser/textField'
import { focusRegistry } from '../focusRegistry'
import type { KeySource } from './createKeyService'
import { RCU_KEY_DOWN, RCU_KEY_UP, rcuKeys } from './rcuKeys'

/** In a text field all keys type, except up and down in a single-line field. */
const isTyping = ({ key }: KeyboardEvent): boolean => {
  const active = document.activeElement
  return isTextField(active) && !(active instanceof HTMLInputElement && (key === 'ArrowUp' || key === 'ArrowDown'))
}

/** React Native's Modal closes itself on Escape, as it does on Back on a device. */
const isDialogOpen = (): boolean => document.querySelector('[role="dialog"][aria-modal="true"]') !== null

/** Returns false when the application has nowhere to go back to. */
const handleBack = (): boolean => {
  browserFocus.settle()
  focusRegistry.handlePress(false)
  if (pressBack()) return true
  const canGoBack = runningNavigation.canGoBack()
  if (canGoBack) runningNavigation.goBack()
  return canGoBack
}

const handleBrowserBack = (): boolean => {
  if (!isDialogOpen()) return handleBack()
  document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }))
  return true
}

/** The keyboard plays the remote control of a television, and Back on every device. */
export const startKeySource: KeySource = (deliver, repeatPress) => {
  const stopFocus = browserFocus.start()
  const stopBrowserBack = isTV ? undefined : catchBrowserBack(handleBrowserBack)
  /** The remote key for each physical key that is down, so that its key-up maps to the same one. */
  const keysDown = new Map<string, number>()
  let heldCode: string | undefined
  let isBackDown = false
  let okTarget: FocusTarget | undefined
  /** The last key has typed, so that Enter ends the text and presses no button. */
  let hasTyped = false

  const take = (event: KeyboardEvent): void => {
    event.preventDefault()
    event.stopPropagation()
  }

  const goBack = (event: KeyboardEvent): void => {
    if (isDialogOpen()) return
    take(event)
    if (event.repeat) return
    isBackDown = true
    handleBack()
  }

  /** Returns whether the key has typed into a text that the screen asks for. */
  const type = (event: KeyboardEvent): boolean => {
    const isElsewhere = !isTV || event.isComposing || isTextField(document.activeElement)
    const taker = isElsewhere ? undefined : findTextTaker()
    const character = getTypedCharacter(event)
    const isEnd = hasTyped && event.key === 'Enter'
    hasTyped = Boolean(taker) && (Boolean(character) || (hasTyped && /^(Backspace|Shift)$/.test(event.key)))
    if (!taker || !(character || isEnd)) return false
    take(event)
    if (character) taker.type(character)
    else taker.finish()
    return true
  }

  const onKeyDown = (event: KeyboardEvent): void => {
    if (type(event)) return
    if (event.isComposing || event.ctrlKey || event.altKey || event.metaKey) return
    if (event.key === 'Escape') {
      goBack(event)
      return
    }
    const key = isTV && !isTyping(event) ? toRemoteKey(event) : undefined
    if (key === undefined) return
    const direction = arrows.get(key)
    if (!direction) browserFocus.settle()

    const focused = browserFocus.focused
    const isOk = key === rcuKeys.RCU_OK_KEY
    // Enter is left to other focused elements, such as links.
    if (!isOk || focused) take(event)
    if (isOk && !event.repeat) okTarget = focused
    keysDown.set(event.code, key)
    // Read before the handlers run: a device has routed the key by then.
    const isForwarded = keyRouting.isForApp(key)
    // Apple TV's handlers hear a key when it comes up, so a held arrow comes up with every step.
    const isHeld = isTVOS && event.repeat && direction !== undefined
    if (isHeld) heldCode = event.code
    const press = isHeld ? repeatPress : (key: number) => deliver(RCU_KEY_DOWN, key)
    if (direction) browserFocus.pressArrow(direction, () => press(key) && !isForwarded)
    else deliver(RCU_KEY_DOWN, key)
  }

  const onKeyUp = (event: KeyboardEvent): void => {
    if (event.key === 'Escape' && isBackDown) {
      isBackDown = false
      // Otherwise a Modal that this press has opened would close on the key-up.
      take(event)
      return
    }
    const key = keysDown.get(event.code)
    if (key === undefined) return
    keysDown.delete(event.code)
    // Its last step has come up already.
    if (heldCode !== event.code) deliver(RCU_KEY_UP, key)
    heldCode = undefined
    const isOk = key === rcuKeys.RCU_OK_KEY && focusRegistry.isOkHeard()
    if (isOk && okTarget && okTarget === browserFocus.focused) okTarget.handlers.onPress()
  }

  /** No key-up arrives while another window has the keyboard. */
  const releaseAll = (): void => {
    for (const key of keysDown.values()) deliver(RCU_KEY_UP, key)
    keysDown.clear()
    okTarget = undefined
  }

  window.addEventListener('keydown', onKeyDown, true)
  window.addEventListener('keyup', onKeyUp, true)
  window.addEventListener('blur', releaseAll)
  return () => {
    window.removeEventListener('keydown', onKeyDown, true)
    window.removeEventListener('keyup', onKeyUp, true)
    window.removeEventListener('blur', releaseAll)
    stopFocus()
    stopBrowserBack?.()
  }
}
