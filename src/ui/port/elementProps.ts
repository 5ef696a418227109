import { type StyleProp, StyleSheet } from 'react-native'

export interface ElementProps {
  className?: string
  style?: Record<string, string>
}

/** The web's style sheet is also the function that turns styles into an element's classes and own properties. */
const resolveStyle = StyleSheet as unknown as (style: unknown) => [string, Record<string, string> | undefined]

/** For elements of the page that are drawn without the view framework's own components. */
export const toElementProps = (style: StyleProp<object>): ElementProps => {
  const [className, ownStyle] = resolveStyle(style)
  return ownStyle ? { className, style: ownStyle } : { className }
}
