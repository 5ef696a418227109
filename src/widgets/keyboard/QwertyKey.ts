import type { StyleProp, ViewStyle } from 'react-native'
import type { IconName } from '@/ui/icons/icons'

export const BACKSPACE_KEY = 'backspace'
export const CAPS_KEY = 'caps'

/** A key as the operator's layout files describe it. */
export interface QwertyKey {
  /** What the key enters, or `BACKSPACE_KEY` or `CAPS_KEY`. */
  text?: string
  /** In key units; 1 by default. */
  width?: number
  icon?: IconName
  /** Accented variants, offered when the focus rests on the key. */
  diacritics?: string[]
  style?: StyleProp<ViewStyle>
  /** Up leads to the key that completed the e-mail address, left and right to Back. */
  nextFocusUp?: boolean
  /** Down leads to Next. */
  nextFocusDown?: boolean
}

export interface QwertyLayout {
  keys: QwertyKey[][]
  topDomains?: string[]
}

export type KeyAction = 'language' | 'specialChars' | 'reveal' | 'prev' | 'next'

export interface DrawnKey extends QwertyKey {
  /** Stays the same when the layout changes, so that the key in this place keeps its view and the focus. */
  id: string
  /** Runs in place of entering the text. */
  action?: KeyAction
}
