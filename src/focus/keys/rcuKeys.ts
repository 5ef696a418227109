import { isEmulator } from '@/platform/device'
import { type KeyName, keyMap } from './keyMap'

/** The red, green and yellow keys, which an emulator's remote control has. */
const emulatorKeys = { RCU_MENU_KEY: 183, RCU_TV_KEY: 184, RCU_EPG_KEY: 185 }

export const rcuKeys: Readonly<Record<KeyName, number>> = isEmulator ? { ...keyMap, ...emulatorKeys } : keyMap

/** The keys that act when they go down on Android TV; all others act when they come up. */
export const rcuKeysDown: readonly number[] = [
  rcuKeys.RCU_RIGHT_KEY,
  rcuKeys.RCU_LEFT_KEY,
  rcuKeys.RCU_UP_KEY,
  rcuKeys.RCU_DOWN_KEY,
  rcuKeys.RCU_FORWARD_KEY,
  rcuKeys.RCU_REWIND_KEY,
]

export const DIGIT_KEY_MAPPING: ReadonlyMap<number, number> = new Map(
  Array.from({ length: 10 }, (_, digit) => [rcuKeys.RCU_0_KEY + digit, digit]),
)

export const RCU_KEY_DOWN = 0
export const RCU_KEY_UP = 1
export type RCUKeyAction = typeof RCU_KEY_DOWN | typeof RCU_KEY_UP
