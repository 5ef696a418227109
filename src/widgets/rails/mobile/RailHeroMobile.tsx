/*
 * Draws the hero rail's square tiles by giving RailGeneric its own loading card and renderCard.
 * The look is split in two: the layoutComponent of railLayoutHeroMobile is the band that a
 * container puts around the rail, and its list style reaches the FlatList through the railLayout
 * prop. A container therefore has to use both parts.
 */
import { StyleSheet } from 'react-native'
import { isTablet } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { CardHero } from '../../Card/mobile/CardHero'
import { CardHeroPlaceholderLoading } from '../../Card/mobile/CardHeroPlaceholderLoading'
import { RAIL_CARD_HERO_SPACING_MOBILE } from '../model/constants'
import { RailDimensions } from '../model/RailDimensions'
import { edgeToEdgeList, type RailLayout, RailLayoutComponent } from '../model/railLayout'
import { RailGeneric, type RailViewProps } from './RailGeneric'

const styles = StyleSheet.create({
  band: { backgroundColor: isTablet ? undefined : COLORS.light10 },
  // Only above the tiles: below them the two lines of text need the room.
  list: { paddingTop: isTablet ? 32 : 16 },
})

export const railLayoutHeroMobile: RailLayout = {
  // The caller's style comes last, so it can override the band's background.
  layoutComponent: props => <RailLayoutComponent {...props} style={[styles.band, props.style]} />,
  styleHorizontalList: { ...edgeToEdgeList, style: [edgeToEdgeList.style, styles.list] },
}

/**
 * Only the tile at index 1 gets cardLoaded, so a rail with a single tile does not call it.
 */
interface RailHeroMobileProps extends Omit<RailViewProps, 'title'> {
  /** Called when the second tile has been mounted. */
  cardLoaded: () => void
}

/** A band of square channel tiles. */
export const RailHeroMobile = ({ cardLoaded, railDimensions, ...props }: RailHeroMobileProps) => {
  const { extraHeight } = railDimensions
  const { height } = railDimensions.cardImageDimensions
  // The width of the card image is ignored: an image of 200 by 120 gives tiles of 120 by 120.
  const tile = { width: height, height }
  return (
    <RailDimensions imageHeight={height} extraHeight={extraHeight}>
      <RailGeneric
        {...props}
        railDimensions={{ cardImageDimensions: tile, extraHeight }}
        cardSpacing={RAIL_CARD_HERO_SPACING_MOBILE}
        loadingCard={<CardHeroPlaceholderLoading imageSize={height} />}
        renderCard={(card, index) => (
          <CardHero
            card={card}
            cardImageDimensions={tile}
            theme={props.theme}
            onPress={() => props.onItemClicked(index)}
            onCardLoaded={index === 1 ? cardLoaded : undefined}
          />
        )}
      />
    </RailDimensions>
  )
}
