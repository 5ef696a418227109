import { StyleSheet } from 'react-native'

/**
 * Caches styles that are computed at run time but have few different values. In the browser each becomes a class,
 * which is much cheaper to mount than an inline style. Nothing is ever evicted.
 */
export const createStyleCache = <Args extends unknown[], Style extends object>(create: (...args: Args) => Style) => {
  const styles = new Map<string, Style>()
  return (...args: Args): Style => {
    const key = args.join('|')
    const style = styles.get(key) ?? StyleSheet.create({ style: create(...args) }).style
    styles.set(key, style)
    return style
  }
}

export const getSizeStyle = createStyleCache((width: number | undefined, height: number) => ({ width, height }))
