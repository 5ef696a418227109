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

/** The same for an element that lays out its content as a view does. */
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
