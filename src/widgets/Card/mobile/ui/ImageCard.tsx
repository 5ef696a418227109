import type { ReactNode } from 'react'
import { font400 } from '@/ui/fonts'
import { RAIL_CARD_TITLE_SCALE } from '@/ui/textScales'
import type { CardTitleMultilineProps } from '../../parts/CardTitleMultiline'
import type { CardPropsMobile } from '../CardPropsMobile'
import { Card } from './card/Card'
import { useTheme } from './card/hooks/useTheme'

interface ImageCardProps extends CardPropsMobile {
  multilineTitle: CardTitleMultilineProps
  /** Drawn over the image. */
  children?: ReactNode
}

/** A card in the size of its rail. */
export const ImageCard = (props: ImageCardProps) => {
  const { containerStyle, enrichedImageStyle } = useTheme(props)
  // Always two lines high, or the rail would grow when a long title scrolls in.
  const { lineHeight = 0 } = font400(props.theme.fontSize * RAIL_CARD_TITLE_SCALE)
  return (
    <Card
      style={containerStyle}
      imageStyle={enrichedImageStyle}
      infoStyle={{ minHeight: 2 * lineHeight }}
      url={props.card.imageUrl}
      isBlurred={props.card.locked}
      multilineTitle={props.multilineTitle}
      onPress={props.onPress}
    >
      {props.children}
    </Card>
  )
}
