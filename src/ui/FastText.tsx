import { type ComponentType, use } from 'react'
import {
  unstable_NativeText as NativeText,
  Text,
  unstable_TextAncestorContext as TextAncestorContext,
} from 'react-native'
import { type FastTextProps, isPlainText } from './FastTextProps'

declare module 'react-native' {
  export const unstable_NativeText: ComponentType<FastTextProps>
}

/** The application's text view. Faster than Text, because it skips the press handling. */
export const FastText = ({ ellipsizeMode = 'tail', ...props }: FastTextProps) => {
  const isInsideText = use(TextAncestorContext)
  // Nested texts need React Native's Text.
  const Component = isInsideText || !isPlainText(props.children) ? Text : NativeText
  return <Component allowFontScaling ellipsizeMode={ellipsizeMode} {...props} />
}
