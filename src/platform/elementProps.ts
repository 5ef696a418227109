import { type StyleProp, StyleSheet } from 'react-native'

export interface ElementProps {
  className?: string
  style?: Record<string, string>
}

/** In react-native-web, StyleSheet is also a function that resolves styles to class names and inline styles. */
const resolveStyle = StyleSheet as unknown as (style: unknown) => [string, Record<string, string> | undefined]

/** Turns React Native styles into the props of a plain DOM element. */
export const toElementProps = (style: StyleProp<object>): ElementProps => {
  const [className, ownStyle] = resolveStyle(style)
  return ownStyle ? { className, style: ownStyle } : { className }
}

/** Like `toElementProps`, with the default styles of a View. */
export const toViewProps = (style: StyleProp<object>): ElementProps => toElementProps([styles.view$raw, style])

const styles = StyleSheet.create({
  view$raw: {
    alignContent: 'flex-start',
    alignItems: 'stretch',
    backgroundColor: 'transparent',
    border: '0 solid black',
    boxSizing: 'border-box',
    display: 'flex',
    flexBasis: 'auto',
    flexDirection: 'column',
    flexShrink: 0,
    margin: 0,
    minHeight: 0,
    minWidth: 0,
    padding: 0,
    position: 'relative',
    zIndex: 0,
  },
} as Record<string, object>)
