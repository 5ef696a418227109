import { Placeholder } from '@/ui/placeholders'
import type { CardImageDimensions } from '../CardData'
import { CARD_BORDER_RADIUS } from '../constants'

export const CardPlaceholderLoading = ({ width, height }: CardImageDimensions) => (
  <Placeholder style={{ width, height, borderRadius: CARD_BORDER_RADIUS }} />
)
