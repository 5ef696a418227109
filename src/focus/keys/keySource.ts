import { TVEventHandler } from 'react-native'
import { isAndroid } from '../../platform/device'
import { addAndroidKeyListener } from '../../platform/nativeModules/androidKeys'
import type { KeySource } from './createKeyService'
import { type KeyName, keyMap } from './keyMap'
import { RCU_KEY_DOWN, RCU_KEY_UP } from './rcuKeys'

/** What some remote controls and every keyboard send for OK. */
const ANDROID_ENTER = 66

/** The keys of Apple's remote control, by the platform's names. */
const appleKeys: Record<string, KeyName> = {
  up: 'RCU_UP_KEY',
  down: 'RCU_DOWN_KEY',
  left: 'RCU_LEFT_KEY',
  right: 'RCU_RIGHT_KEY',
  select: 'RCU_OK_KEY',
  playPause: 'RCU_PLAY_PAUSE_KEY',
  pageUp: 'RCU_CHANNEL_UP_KEY',
  pageDown: 'RCU_CHANNEL_DOWN_KEY',
}

export const startKeySource: KeySource = deliver => {
  if (isAndroid) {
    return addAndroidKeyListener(({ key, action }) => {
      deliver(action, key === ANDROID_ENTER ? keyMap.RCU_OK_KEY : key)
    })
  }
  const subscription = TVEventHandler.addListener(({ eventType, eventKeyAction }) => {
    const name = appleKeys[eventType]
    if (name) deliver(eventKeyAction === RCU_KEY_DOWN ? RCU_KEY_DOWN : RCU_KEY_UP, keyMap[name])
  })
  return () => subscription?.remove()
}
