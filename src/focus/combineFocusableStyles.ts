import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

export interface FocusableStyles {
  style?: StyleProp<ViewStyle>
  /** Laid over `style` while the view holds a focus that counts. */
  focusedStyle?: StyleProp<ViewStyle>
  /** Laid over `style` while the view is disabled, in place of `focusedStyle`. */
  disableStyle?: StyleProp<ViewStyle>
}

export const combineFocusableStyles = ({
  isDisabled,
  isFocused,
  style,
  focusedStyle,
  disableStyle,
}: FocusableStyles & { isDisabled: boolean; isFocused: boolean }): ViewStyle => ({
  ...StyleSheet.flatten(style),
  ...StyleSheet.flatten(isDisabled ? disableStyle : isFocused ? focusedStyle : undefined),
})
