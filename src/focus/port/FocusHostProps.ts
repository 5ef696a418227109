import type { ReactNode, RefObject } from 'react'
import type { LayoutChangeEvent, StyleProp, View, ViewStyle } from 'react-native'

export interface FocusHostProps {
  ref: RefObject<View | null>
  style?: StyleProp<ViewStyle>
  isDisabled?: boolean
  onFocus: () => void
  onBlur: () => void
  onPress: () => void
  onLayout?: (event: LayoutChangeEvent) => void
  testID?: string | undefined
  children?: ReactNode
}
