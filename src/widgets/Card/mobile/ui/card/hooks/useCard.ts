/*
 * Joins the shared image data with a style that rounds the image's corners.
 */
import { useMemo } from 'react'
import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native'
import { CARD_BORDER_RADIUS } from '../../../../constants'
import { type CardImageSource, useSharedCardInfo } from '../../../../useSharedCardInfo'

export interface CardImageProps extends CardImageSource {
  imageStyle?: StyleProp<ImageStyle>
}

/**
 * The caller's style comes second, so it can replace the radius. The memo keeps the array the same
 * until `imageStyle` changes.
 */
export const useCard = ({ imageStyle, isBlurred, url }: CardImageProps) => ({
  ...useSharedCardInfo({ isBlurred, url }),
  imageStyle: useMemo(() => [styles.image, imageStyle], [imageStyle]),
})

const styles = StyleSheet.create({
  image: { borderRadius: CARD_BORDER_RADIUS },
})
