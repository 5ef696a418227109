/*
 * Lays out a pressable row from a poster, a details title and a description. The texts come from
 * the card's own fields, while the image, its blur and the overlay are left to `Poster`. The title
 * is built once and placed in one of two spots, depending on the device.
 */
import { StyleSheet } from 'react-native'
import { isTablet } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastView } from '@/ui/port/FastView'
import { styleHelpers } from '@/ui/styleHelpers'
import { toTitleData } from '../../CardData'
import { CardDetailsTitle } from '../../parts/CardDetailsTitle'
import { Description } from '../../parts/Description'
import type { CardPropsMobile } from '../CardPropsMobile'
import { PressableCard } from './card/PressableCard'
import { Poster, type PosterProps } from './Poster'

/** An episode in a vertical list: its texts stand beside the poster on tablets, beside and below it on phones. */
export const PosterRow = (props: CardPropsMobile & Pick<PosterProps, 'overlay'>) => {
  // `style` and `imageStyle` aren't read, so a caller can't restyle the row through them.
  const { card, cardImageDimensions, theme, overlay, onPress } = props
  const { duration, episodeNumber, description, startDate, channelName, catchupAvailableTime } = card
  // Tablets put it above the description, phones in one line with the poster.
  const title = <CardDetailsTitle {...{ theme, duration, episodeNumber }} title={toTitleData(card.title).text} />
  return (
    <PressableCard style={[styles.row, isTablet ? styleHelpers.inline : styles.phoneRow]} onPress={onPress}>
      <FastView style={!isTablet && styleHelpers.inlineCentered}>
        <Poster
          cardImageDimensions={cardImageDimensions}
          url={card.imageUrl}
          isBlurred={card.locked}
          overlay={overlay}
        />
        {!isTablet && title}
      </FastView>
      <FastView style={styles.texts}>
        {isTablet && title}
        <Description {...{ theme, description, startDate, channelName, catchupAvailableTime }} />
      </FastView>
    </PressableCard>
  )
}

/**
 * `flexShrink` lets the texts narrow beside the poster instead of running past the edge of the
 * row.
 */
const styles = StyleSheet.create({
  row: { width: '100%', maxHeight: 195, marginBottom: 10, paddingBottom: 10 },
  phoneRow: { minHeight: 166, borderBottomWidth: 1, borderBottomColor: COLORS.light30 },
  texts: { flexShrink: 1 },
})
