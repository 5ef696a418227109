/*
 * Draws a pressable image box with an optional overlay and puts the children below it, whereas
 * `Card` draws its children over the image.
 */
import type { ReactNode } from 'react'
import { FastView } from '@/ui/port/FastView'
import type { CardImageDimensions } from '../../../CardData'
import { imageBoxStyle } from './Card'
import { CardImage } from './CardImage'
import { type CardImageProps, useCard } from './hooks/useCard'
import { PressableCard, type PressableCardProps } from './PressableCard'

interface CardWithImageProps extends CardImageProps, Pick<PressableCardProps, 'style' | 'onPress' | 'children'> {
  cardImageDimensions: CardImageDimensions
  childrenImageOverlay?: ReactNode
}

/** An image with any children below it. */
export const CardWithImage = (props: CardWithImageProps) => {
  const { cardImageDimensions, url, childrenImageOverlay, style, onPress, children } = props
  // The returned `imageStyle` is applied after the height, so a caller's style can override that
  // height.
  const { blurRadius, imageStyle } = useCard(props)
  // Only the width goes to the frame. The height belongs to the image, so the frame can grow with
  // the children.
  return (
    <PressableCard width={cardImageDimensions.width} style={style} onPress={onPress}>
      <FastView style={imageBoxStyle}>
        <CardImage
          source={{ uri: url }}
          blurRadius={blurRadius}
          resizeMode="stretch"
          style={[{ height: cardImageDimensions.height }, imageStyle]}
        />
        {childrenImageOverlay}
      </FastView>
      {children}
    </PressableCard>
  )
}
