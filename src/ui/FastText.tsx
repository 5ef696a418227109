import { type ComponentType, use } from 'react'
import {
  unstable_NativeText as NativeText,
  Text,
  unstable_TextAncestorContext as TextAncestorContext,
} from 'react-native'
import { type FastTextProps, isPlainText } from './FastTextProps'

declare module 'react-native' {
  export const unstable_NativeText: ComponentType<FastTextProps & { allowFontScaling?: boolean }>
}

/** The one text view: it spares what the framework's own prepares for presses, which no text here has. */
export const FastText = ({ ellipsizeMode = 'tail', ...props }: FastTextProps) => {
  const isInsideText = use(TextAncestorContext)
  // The framework's own knows how to draw texts inside texts.
  const Component = isInsideText || !isPlainText(props.children) ? Text : NativeText
  return <Component allowFontScaling ellipsizeMode={ellipsizeMode} {...props} />
}
