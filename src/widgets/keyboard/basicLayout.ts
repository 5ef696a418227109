import { BACKSPACE_KEY, CAPS_KEY, type QwertyKey, type QwertyLayout } from './QwertyKey'

const toKeys = (letters: string): QwertyKey[] => [...letters].map(text => ({ text }))

/** Enough to sign in with, where the operator's own layout is missing. */
export const BASIC_LAYOUT: QwertyLayout = {
  keys: [
    toKeys('1234567890'),
    toKeys('qwertyuiop'),
    [...toKeys('asdfghjkl'), { text: BACKSPACE_KEY, icon: 'keyboardBackspace' }],
    [{ text: CAPS_KEY, icon: 'keyboardCaps' }, ...toKeys('zxcvbnm.@')],
  ],
  topDomains: ['.com', '.net', '.org'],
}
