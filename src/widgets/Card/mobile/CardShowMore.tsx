/*
 * Draws a pressable tile with a "show more" text in its centre.
 */
import { StyleSheet } from 'react-native'
import { i18n } from '@/localization/i18n'
import { COLORS } from '@/ui/colors'
import { CARD_BORDER_RADIUS } from '../constants'
import { CardTitle } from '../parts/CardTitle'
import type { CardPropsMobile } from './CardPropsMobile'
import { PressableCard } from './ui/card/PressableCard'

/**
 * It needs no card. The spread dimensions make the tile as large as a card's image, without the
 * space for texts below.
 */
export const CardShowMore = ({ cardImageDimensions, theme, onPress }: Omit<CardPropsMobile, 'card'>) => (
  <PressableCard {...cardImageDimensions} style={styles.card} onPress={onPress}>
    <CardTitle theme={theme}>{i18n.t('rail.showMore')}</CardTitle>
  </PressableCard>
)

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CARD_BORDER_RADIUS,
    backgroundColor: COLORS.light20,
  },
})
