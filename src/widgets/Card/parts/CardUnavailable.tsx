import { COLORS } from '@/ui/colors'
import { FastView } from '@/ui/port/FastView'
import type { CardImageDimensions } from '../CardData'
import { CARD_BORDER_RADIUS } from '../constants'
import { CardFocusBorder } from '../tv/ui/card/CardFocusFrame'

/** Stands for a card that can't be drawn, so that its neighbours and the focus keep their places. */
export const CardUnavailable = ({ width, height, focused }: CardImageDimensions & { focused?: boolean }) => (
  <FastView
    testID="unavailableCard"
    style={{ width, height, borderRadius: CARD_BORDER_RADIUS, backgroundColor: COLORS.light10 }}
  >
    {focused && <CardFocusBorder />}
  </FastView>
)
