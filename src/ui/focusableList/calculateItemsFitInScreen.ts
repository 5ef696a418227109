import { dip, SCREEN_WIDTH_TV } from '@/platform/device'

/** The left inset of rows on television, and the gap between their cards. */
const ROW_INSET = dip(100)
const CARD_GAP = dip(18)

/** A card that is only partly visible counts. */
export const calculateItemsFitInScreen = (cardWidth: number): number =>
  Math.ceil((SCREEN_WIDTH_TV - ROW_INSET) / (cardWidth + CARD_GAP))
