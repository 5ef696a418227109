import type { StyleProp, ViewStyle } from 'react-native'

export interface QwertyKeyboardProps {
  value: string
  /** Domain keys complete the address, and no accents are offered. */
  isEmail?: boolean | undefined
  /** A key beside the switches, which shows a typed password and hides it again. */
  reveal?: { title: string | undefined; onPress: () => void } | undefined
  /** Receives the whole new text. */
  onChange: (value: string) => void
  /** Disables all keys but Next. */
  disabled?: boolean | undefined
  disableNext?: boolean | undefined
  onNext: () => void
  onPrev: () => void
  navigationPrevKeyStyle?: StyleProp<ViewStyle>
  navigationNextKeyStyle?: StyleProp<ViewStyle>
}
