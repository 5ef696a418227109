import type { ReactNode, RefObject } from 'react'
import type { LayoutChangeEvent, StyleProp, View, ViewStyle } from 'react-native'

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
