/*
 * Derives what `Card` needs to draw itself: the shared image data, the styles that depend on
 * focus, and whether the text area appears. `getInfoStyle` stands apart because `CardWithImage`
 * uses it without the rest.
 */
import { StyleSheet } from 'react-native'
import { dip } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { getSizeStyle } from '@/ui/createStyleCache'
import type { CardImageDimensions } from '../../../../CardData'
import { CARD_BORDER_RADIUS } from '../../../../constants'
import type { CardTextsProps } from '../../../../parts/CardTexts'
import { type CardImageSource, useSharedCardInfo } from '../../../../useSharedCardInfo'

export interface CardFrameProps extends CardImageSource {
  cardImageDimensions: CardImageDimensions
  focused?: boolean | undefined
}

/**
 * An undefined `focused` counts as unfocused, so the texts are dimmed to an opacity of 0.7.
 */
export const getInfoStyle = (focused: boolean | undefined) => [styles.info, !focused && styles.dimmed]

/**
 * The wrapper gets a height but no width, which it takes from its parent. An empty string counts
 * as no text in `shouldShowInfo`.
 */
export const useCard = (props: CardFrameProps & CardTextsProps) => ({
  ...useSharedCardInfo(props),
  infoStyle: getInfoStyle(props.focused),
  enrichedImageWrapper: [
    styles.image,
    props.focused && styles.shadow,
    getSizeStyle(undefined, props.cardImageDimensions.height),
  ],
  shouldShowInfo: Boolean(props.multilineTitle || props.subTitle || props.title),
})

const styles = StyleSheet.create({
  image: { borderRadius: CARD_BORDER_RADIUS, overflow: 'hidden', backgroundColor: COLORS.light30 },
  shadow: { boxShadow: `0 8px 25px ${COLORS.dark70}` },
  info: { paddingTop: dip(10), paddingHorizontal: dip(12) },
  dimmed: { opacity: 0.7 },
})
