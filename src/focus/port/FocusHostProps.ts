import type { ReactNode, RefObject } from 'react'
import type { LayoutChangeEvent, StyleProp, View, ViewStyle } from 'react-native'

/** Makes the buttons of phones and tablets, which are 38 points high, 44 points high to a finger. */
export const TOUCH_MARGIN = 3

export interface FocusHostProps {
  ref: RefObject<View | null>
  isDisabled?: boolean | undefined
  style?: StyleProp<ViewStyle>
  onFocus: () => void
  onBlur: () => void
  onPress: () => void
  onLayout?: ((event: LayoutChangeEvent) => void) | undefined
  testID?: string | undefined
  children?: ReactNode
}
