/*
 * Fills the space of a card's image with a placeholder in the danger colour.
 */
import { COLORS } from '@/ui/colors'
import { Placeholder } from '@/ui/placeholders'
import type { CardImageDimensions } from '../CardData'

export const CardPlaceholderError = ({ width, height }: CardImageDimensions) => (
  <Placeholder backgroundColor={COLORS.dangerColor} style={{ width, height }} />
)
