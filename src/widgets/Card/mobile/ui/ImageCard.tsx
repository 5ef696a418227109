import type { ReactNode } from 'react'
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
  return (
    <Card
      style={containerStyle}
      imageStyle={enrichedImageStyle}
      url={props.card.imageUrl}
      isBlurred={props.card.locked}
      multilineTitle={props.multilineTitle}
      onPress={props.onPress}
    >
      {props.children}
    </Card>
  )
}
