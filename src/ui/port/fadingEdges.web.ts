/*
 * Fades the scroll view's content with a CSS mask.
 */
import type { ScrollViewProps, ViewStyle } from 'react-native'

export interface FadingEdges {
  length: number
  start: boolean
  end: boolean
}

export const fadingEdges = ({ length, start, end }: FadingEdges): ScrollViewProps => {
  // With length 40 and only start set, content is opaque from 40px to the far edge.
  const stops = `transparent, #000 ${start ? length : 0}px, #000 calc(100% - ${end ? length : 0}px), transparent`
  return { style: { maskImage: start || end ? `linear-gradient(to right, ${stops})` : 'none' } as ViewStyle }
}
