/*
 * Draws the pressable frame that hero tiles and rail cards share: an image box, a layer with the
 * children over it, and the texts below. `useCard` prepares the image's source, blur and style,
 * and `CardImage` draws it. The box's style is exported, and `CardWithImage` uses it too.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { COLORS } from '@/ui/colors'
import type { CachedImageProps } from '@/ui/port/CachedImageProps'
import { FastView } from '@/ui/port/FastView'
import { CARD_BORDER_RADIUS } from '../../../constants'
import { CardTexts, type CardTextsProps } from '../../../parts/CardTexts'
import { CardImage } from './CardImage'
import { type CardImageProps, useCard } from './hooks/useCard'
import { PressableCard, type PressableCardProps } from './PressableCard'

interface CardProps extends CardImageProps, CardTextsProps, Pick<PressableCardProps, 'style' | 'onPress' | 'children'> {
  resizeMode?: CachedImageProps['resizeMode']
  contentContainerStyle?: StyleProp<ViewStyle>
  /** The style of the layer over the image, which holds the children. */
  contentStyle?: StyleProp<ViewStyle>
  infoStyle?: StyleProp<ViewStyle>
}

export const Card = (props: CardProps) => {
  // The image is stretched to its box unless the caller asks otherwise, as the hero tile does with
  // `contain` to keep its logo's proportions.
  const { style, onPress, resizeMode = 'stretch', title, subTitle, multilineTitle, children } = props
  // This `imageStyle` already has the rounded corners added to the one in `props`. Without a
  // source no image is drawn and the box shows its background colour.
  const { source, blurRadius, imageStyle } = useCard(props)
  return (
    <PressableCard style={style} onPress={onPress}>
      <FastView style={[imageBoxStyle, props.contentContainerStyle]}>
        {source && <CardImage source={source} style={imageStyle} resizeMode={resizeMode} blurRadius={blurRadius} />}
        <FastView style={[StyleSheet.absoluteFill, props.contentStyle]}>{children}</FastView>
      </FastView>
      <FastView style={props.infoStyle}>
        <CardTexts title={title} subTitle={subTitle} multilineTitle={multilineTitle} />
      </FastView>
    </PressableCard>
  )
}

export const { imageBoxStyle } = StyleSheet.create({
  imageBoxStyle: {
    marginBottom: 4,
    borderRadius: CARD_BORDER_RADIUS,
    overflow: 'hidden',
    backgroundColor: COLORS.light10,
  },
})
