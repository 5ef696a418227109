/*
 * Draws a poster in the proportions of its image, with an overlay on top, and limits its width by
 * device and orientation.
 */
import type { ReactNode } from 'react'
import { type DimensionValue, StyleSheet } from 'react-native'
import { isTablet } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FadeInImage } from '@/ui/FadeInImage'
import { FastView } from '@/ui/port/FastView'
import type { CardImageDimensions } from '../../CardData'
import { CARD_EPISODE_RADIUS } from '../../constants'
import { type CardImageSource, useSharedCardInfo } from '../../useSharedCardInfo'

/**
 * A square counts as upright: 200 by 200 gets 120 on a tablet and 21% on a phone.
 */
export const getPosterMaxWidth = ({ width, height }: CardImageDimensions): DimensionValue => {
  if (width > height) return isTablet ? 220 : '45%'
  return isTablet ? 120 : '21%'
}

export interface PosterProps extends CardImageSource {
  cardImageDimensions: CardImageDimensions
  overlay?: ReactNode
}

export const Poster = ({ cardImageDimensions, url, overlay, isBlurred }: PosterProps) => {
  const { width, height } = cardImageDimensions
  const { blurRadius } = useSharedCardInfo({ url, isBlurred })
  // Where `maxWidth` narrows the frame, the image shrinks in proportion, since it fills the
  // frame's width and takes its height from the ratio. An image of 160 by 240 becomes 120 by 180
  // on a tablet.
  const size = { width, maxWidth: getPosterMaxWidth(cardImageDimensions) }
  return (
    <FastView style={[styles.poster, size]}>
      <FadeInImage
        source={{ uri: url }}
        blurRadius={blurRadius}
        style={{ width: '100%', aspectRatio: width / height }}
      />
      {overlay}
    </FastView>
  )
}

const styles = StyleSheet.create({
  poster: {
    marginRight: isTablet ? 20 : 9,
    borderRadius: CARD_EPISODE_RADIUS,
    overflow: 'hidden',
    backgroundColor: COLORS.light10,
  },
})
