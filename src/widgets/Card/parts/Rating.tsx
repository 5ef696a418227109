import { memo } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { dip, isTV } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font700 } from '@/ui/fonts'
import { FastView } from '@/ui/port/FastView'
import { SharedLogo } from '@/ui/port/SharedLogo'
import { styleHelpers } from '@/ui/styleHelpers'
import { DETAILS_RAITING_SCALE } from '@/ui/textScales'
import type { Theme } from '@/ui/theme/Theme'
import type { CardRating } from '../CardData'
import { tvOrMobile } from '../constants'

interface RatingProps {
  theme: Theme
  rating?: CardRating | undefined
  style?: StyleProp<ViewStyle>
}

/** A score after its provider's logo. */
export const Rating = memo(({ theme, rating, style }: RatingProps) => (
  <FastView style={[styleHelpers.inlineCentered, style]}>
    {rating && (
      <>
        <SharedLogo uri={rating.imageUrl} style={styles[rating.imageAspectRatio]} />
        <FastText style={[font700(theme.fontSize * DETAILS_RAITING_SCALE, COLORS.grayscale6), styles.score]}>
          {rating.rating}
        </FastText>
      </>
    )}
  </FastView>
))

/** On a dark field, since a poster may have its own lettering in the same place. */
export const CardImageRating = (props: Omit<RatingProps, 'style'>) => <Rating {...props} style={styles.field} />

const LOGO_HEIGHT = tvOrMobile(25, 16)
const opacity = isTV ? 1 : 0.7

const styles = StyleSheet.create({
  '1x1': { width: LOGO_HEIGHT, height: LOGO_HEIGHT, opacity },
  '2x1': { width: 2 * LOGO_HEIGHT, height: LOGO_HEIGHT, opacity },
  field: {
    alignSelf: 'flex-start',
    paddingHorizontal: dip(10),
    paddingVertical: dip(4),
    borderRadius: dip(8),
    backgroundColor: COLORS.dark90,
  },
  score: { marginLeft: tvOrMobile(9, 4), opacity },
})
