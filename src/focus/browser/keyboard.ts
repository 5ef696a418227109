import type { KeyName } from '../keys/keyMap'
import { rcuKeys } from '../keys/rcuKeys'
import { type FocusDirection, FocusDirectionEnum } from '../port/FocusPort'

const { up, down, left, right } = FocusDirectionEnum

/** The keyboard's keys that stand for the remote control's, by the name that the browser gives them. */
const namedKeys: Record<string, KeyName> = {
  ArrowUp: 'RCU_UP_KEY',
  ArrowDown: 'RCU_DOWN_KEY',
  ArrowLeft: 'RCU_LEFT_KEY',
  ArrowRight: 'RCU_RIGHT_KEY',
  Enter: 'RCU_OK_KEY',
  Backspace: 'RCU_BACKSPACE_KEY',
  PageUp: 'RCU_CHANNEL_UP_KEY',
  PageDown: 'RCU_CHANNEL_DOWN_KEY',
  ' ': 'RCU_PLAY_PAUSE_KEY',
  '.': 'RCU_FORWARD_KEY',
  ',': 'RCU_REWIND_KEY',
  b: 'RCU_SKIP_LEFT_OR_REPLAY_KEY',
  d: 'RCU_SETTINGS_KEY',
  g: 'RCU_EPG_KEY',
  i: 'RCU_INFO_KEY',
  m: 'RCU_MENU_KEY',
  p: 'RCU_PREMIUM_KEY',
  r: 'RCU_RECORD',
  s: 'RCU_SEARCH_KEY',
  t: 'RCU_TV_KEY',
  // A remote control that is plugged into the computer, or a media keyboard.
  MediaPlayPause: 'RCU_PLAY_PAUSE_KEY',
  MediaFastForward: 'RCU_FORWARD_KEY',
  MediaRewind: 'RCU_REWIND_KEY',
  ChannelUp: 'RCU_CHANNEL_UP_KEY',
  ChannelDown: 'RCU_CHANNEL_DOWN_KEY',
}

/** The remote control's key for a key of the keyboard. */
export const toRemoteKey = ({ key }: Pick<KeyboardEvent, 'key'>): number | undefined => {
  if (key >= '0' && key <= '9') return rcuKeys.RCU_0_KEY + Number(key)
  const name = namedKeys[key.length === 1 ? key.toLowerCase() : key]
  return name && rcuKeys[name]
}

export const arrows: ReadonlyMap<number, FocusDirection> = new Map([
  [rcuKeys.RCU_UP_KEY, up],
  [rcuKeys.RCU_DOWN_KEY, down],
  [rcuKeys.RCU_LEFT_KEY, left],
  [rcuKeys.RCU_RIGHT_KEY, right],
])
