/*
 * Fills a card's place with a block in the danger colour. Without an `imageHeight`, `ScaleView`
 * falls back to `CARD_FOCUSED_SCALE` on focus.
 */
import { COLORS } from '@/ui/colors'
import { Placeholder } from '@/ui/placeholders'
import type { CardImageDimensions } from '../CardData'
import { ScaleView } from './ui/card/ScaleView'

export const CardPlaceholderError = ({ width, height, focused }: CardImageDimensions & { focused?: boolean }) => (
  <ScaleView width={width} height={height} focused={focused}>
    <Placeholder backgroundColor={COLORS.dangerColor} style={{ width, height }} />
  </ScaleView>
)
