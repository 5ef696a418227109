import { useMemo } from 'react'
import type { CardPropsMobile } from '../../../CardPropsMobile'

/** Gives a card the rail's width, and its image the rail's height. */
export const useTheme = (props: Pick<CardPropsMobile, 'cardImageDimensions' | 'style' | 'imageStyle'>) => {
  const { cardImageDimensions, style, imageStyle } = props
  const { width, height } = cardImageDimensions
  return {
    containerStyle: useMemo(() => [style, { width }], [style, width]),
    enrichedImageStyle: useMemo(() => [imageStyle, { height }], [imageStyle, height]),
  }
}
