/*
 * Stacks an image box and an optional text area inside `ScaleView`. `useCard` derives the styles,
 * the image source and whether there are texts. Within the box the order decides what covers what:
 * picture, then the caller's children, then the focus border on top.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { FastView } from '@/ui/port/FastView'
import { CardTexts, type CardTextsProps } from '../../../parts/CardTexts'
import { CardFocusBorder } from './CardFocusFrame'
import { CardImage } from './CardImage'
import { type CardFrameProps, useCard } from './hooks/useCard'
import { ScaleView } from './ScaleView'

interface CardProps extends CardFrameProps, CardTextsProps {
  /** Drawn over the image. */
  children?: ReactNode
}

/** The frame of most television cards: an image with the focus border inside it, and texts below. */
export const Card = (props: CardProps) => {
  const { cardImageDimensions, focused, title, subTitle, multilineTitle, children } = props
  // `source` is undefined without a URL, so no picture is mounted, and without any text the area
  // below is left out with its padding. `ScaleView` gets no fixed height, so the card is as tall
  // as what remains.
  const { infoStyle, enrichedImageWrapper, blurRadius, source, shouldShowInfo } = useCard(props)
  return (
    <ScaleView width={cardImageDimensions.width} imageHeight={cardImageDimensions.height} focused={focused}>
      <FastView style={enrichedImageWrapper}>
        {source && <CardImage source={source} blurRadius={blurRadius} style={styles.image} />}
        {children}
        {focused && <CardFocusBorder />}
      </FastView>
      {shouldShowInfo && (
        <FastView style={infoStyle}>
          <CardTexts title={title} subTitle={subTitle} multilineTitle={multilineTitle} />
        </FastView>
      )}
    </ScaleView>
  )
}

const styles = StyleSheet.create({
  image: { width: '100%', height: '100%' },
})
