import type { ScrollViewProps } from 'react-native'

export interface FadingEdges {
  /** In layout units. */
  length: number
  /** Which ends have more content behind them. A device works this out by itself. */
  start: boolean
  end: boolean
}

/** The props that fade a horizontal scroll view's content out towards its ends. */
export const fadingEdges = ({ length }: FadingEdges): ScrollViewProps => ({ fadingEdgeLength: length })
