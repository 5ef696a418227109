import type { ImageStyle, StyleProp, TextStyle } from 'react-native'
import type { IconName } from '@/ui/icons/icons'

export type DialogPopupButton = {
  id: string
  title: string | undefined
  /** The opener subscribes its handler under this id with `callbackManager`. */
  callbackId: string
  /** Television only. */
  requestFocus?: boolean | undefined
  /** Television only: the button shows a spinner from the press until the dialog is gone. */
  isLoadingOnPress?: boolean | undefined
  /** Phones and tablets only. */
  color?: string | undefined
  titleColor?: string | undefined
}

/** Texts are already translated. Phones and tablets use only `title`, `body`, `icon` and `buttons`. */
export type DialogPopupParams = {
  title?: string | undefined
  body?: string | undefined
  icon?: IconName | undefined
  buttons: DialogPopupButton[]
  iconStyle?: StyleProp<ImageStyle>
  titleStyle?: StyleProp<TextStyle>
  bodyStyle?: StyleProp<TextStyle>
  /** "error" makes title and body smaller. */
  type?: string | undefined
  customValues?: { email?: string | undefined } | undefined
  errorCodeMsg?: string | undefined
  testID?: string | undefined
  isBackgroundTransparent?: boolean | undefined
}
