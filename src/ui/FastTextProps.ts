import type { ReactNode, Ref } from 'react'
import type { LayoutChangeEvent, StyleProp, Text, TextLayoutEvent, TextStyle } from 'react-native'

export interface FastTextProps {
  ref?: Ref<Text> | undefined
  style?: StyleProp<TextStyle>
  /** The most lines shown; 0 means no limit. */
  numberOfLines?: number | undefined
  ellipsizeMode?: 'tail' | 'clip' | undefined
  /** Follows the text size that the viewer has set on the device, unless this is false. */
  allowFontScaling?: boolean | undefined
  /** Reports the place, size and text of each line. */
  onTextLayout?: ((event: TextLayoutEvent) => void) | undefined
  onLayout?: ((event: LayoutChangeEvent) => void) | undefined
  testID?: string | undefined
  /** Texts, and further texts with styles of their own. */
  children?: ReactNode
}

export const isPlainText = (children: ReactNode): boolean =>
  typeof children === 'string' ||
  typeof children === 'number' ||
  (Array.isArray(children) && children.every(isPlainText))
