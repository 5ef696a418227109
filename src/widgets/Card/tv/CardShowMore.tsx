/*
 * Draws the tile that offers more of a rail. It needs no card, only dimensions, focus and theme,
 * and shares the frame and scaling of `CardLink`.
 */
import { i18n } from '@/localization/i18n'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font600 } from '@/ui/fonts'
import { FastView } from '@/ui/port/FastView'
import { styleHelpers } from '@/ui/styleHelpers'
import type { CardPropsTV } from './CardPropsTV'
import { CardFocusFrame } from './ui/card/CardFocusFrame'
import { ScaleView } from './ui/card/ScaleView'

export const CardShowMore = ({ cardImageDimensions, focused = false, theme }: Omit<CardPropsTV, 'card'>) => {
  // The background and the text colour below switch on the same flag. They must change together,
  // or the label could end up on a background it was not paired with.
  const backgroundColor = focused ? theme.btnBackgroundColor : COLORS.light20
  return (
    <ScaleView {...cardImageDimensions} focused={focused}>
      <CardFocusFrame focused={focused}>
        <FastView style={[styleHelpers.flexOneCentered, { backgroundColor }]}>
          <FastText style={font600(theme.fontSize, focused ? theme.btnTextColor : COLORS.grayscale6)}>
            {i18n.t('rail.showMore')}
          </FastText>
        </FastView>
      </CardFocusFrame>
    </ScaleView>
  )
}
