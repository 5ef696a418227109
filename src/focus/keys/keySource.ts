/*
 * Chooses the key source once, at load: Android's native key events, with Enter turned into OK, or
 * the Apple remote on any other platform.
 */
import { isAndroid } from '@/platform/device'
import { addAndroidKeyListener } from '@/platform/nativeModules/androidKeys'
import { focusKeeper } from '../port/FocusKeeper'
import { startAppleRemote } from './appleRemote'
import type { KeySource } from './createKeyService'
import { keyMap } from './keyMap'
import { RCU_KEY_DOWN } from './rcuKeys'

/** What some remote controls and every keyboard send for OK. */
const ANDROID_ENTER = 66

const startAndroidRemote: KeySource = deliver =>
  addAndroidKeyListener(({ key, action }) => {
    // Comes before the delivery, so that handlers run with the keeper already released.
    if (action === RCU_KEY_DOWN) focusKeeper.release()
    deliver(action, key === ANDROID_ENTER ? keyMap.RCU_OK_KEY : key)
  })

export const startKeySource: KeySource = isAndroid ? startAndroidRemote : startAppleRemote
