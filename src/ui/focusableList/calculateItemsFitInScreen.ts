import { dip, SCREEN_WIDTH_TV } from '../../platform/device'

/** How far a television's rows stand in from the left edge, and the gap between their cards. */
const ROW_INSET = dip(100)
const CARD_GAP = dip(18)

/** A card that is only partly visible counts. */
export const calculateItemsFitInScreen = (cardWidth: number): number =>
  Math.ceil((SCREEN_WIDTH_TV - ROW_INSET) / (cardWidth + CARD_GAP))
