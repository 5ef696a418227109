import { AppState, BackHandler, TVEventControl, TVEventHandler } from 'react-native'
import { takeBack } from '@/platform/back/systemBack'
import { isTVOS } from '@/platform/device'
import { exitApplication } from '@/platform/exitApplication'
import { focusRegistry } from '../focusRegistry'
import { focusKeeper } from '../port/FocusKeeper'
import type { KeySource } from './createKeyService'
import { keyMap } from './keyMap'
import { RCU_KEY_DOWN, RCU_KEY_UP } from './rcuKeys'

/** Key codes by the names of the native events. */
const PRESSED_KEYS: Record<string, number> = {
  up: keyMap.RCU_UP_KEY,
  down: keyMap.RCU_DOWN_KEY,
  left: keyMap.RCU_LEFT_KEY,
  right: keyMap.RCU_RIGHT_KEY,
  select: keyMap.RCU_OK_KEY,
  playPause: keyMap.RCU_PLAY_PAUSE_KEY,
  pageUp: keyMap.RCU_CHANNEL_UP_KEY,
  pageDown: keyMap.RCU_CHANNEL_DOWN_KEY,
}

/** A held arrow sends one event when it goes down and one when it comes up, and none in between. */
const HELD_KEYS: Record<string, number> = {
  longUp: keyMap.RCU_UP_KEY,
  longDown: keyMap.RCU_DOWN_KEY,
  longLeft: keyMap.RCU_LEFT_KEY,
  longRight: keyMap.RCU_RIGHT_KEY,
}

/** The keys and swipes that move the focus. */
const MOVES = /up|down|left|right/i

/** Shorter than every key throttle, which sets the actual pace. */
const REPEAT_MS = 25

// Nothing has handled Back. Added at load time, so that this handler is the oldest and is asked last.
if (isTVOS) {
  BackHandler.addEventListener('hardwareBackPress', () => {
    exitApplication()
    return false
  })
}

export const startAppleRemote: KeySource = (deliver, repeatPress) => {
  let repeatTimer: ReturnType<typeof setInterval> | undefined
  takeBack()

  const keys = TVEventHandler.addListener(({ eventType, eventKeyAction }) => {
    const isMove = MOVES.test(eventType)
    if (isMove) focusKeeper.release()
    // The key service doesn't hear of swipes and Back.
    if (isMove || eventType === 'menu') focusRegistry.handlePress(isMove)
    if (eventType !== 'menu') takeBack()
    const pressed = PRESSED_KEYS[eventType]
    const held = HELD_KEYS[eventType]
    if (pressed) deliver(eventKeyAction === RCU_KEY_DOWN ? RCU_KEY_DOWN : RCU_KEY_UP, pressed)
    if (pressed || (held && eventKeyAction === RCU_KEY_UP)) clearInterval(repeatTimer)
    if (held && eventKeyAction === RCU_KEY_DOWN) {
      clearInterval(repeatTimer)
      repeatPress(held)
      repeatTimer = setInterval(() => repeatPress(held), REPEAT_MS)
    }
  })

  const appState = AppState.addEventListener('change', state => {
    // A key that is released in the background sends no event.
    clearInterval(repeatTimer)
    if (state === 'active') takeBack()
  })

  return () => {
    clearInterval(repeatTimer)
    keys?.remove()
    appState.remove()
    TVEventControl.disableTVMenuKey()
  }
}
