/*
 * Draws a square tile from a channel's logo, with a favourite mark, a cart on a dark layer and,
 * for a channel with a programme, texts and a progress bar. `useCardHero` turns the card into
 * props for `Card`; `CardHero` spreads these and adds the layers over the image. Only the height
 * in `cardImageDimensions` sets the tile's size, the width isn't read.
 */
import { StyleSheet } from 'react-native'
import { useRunOnMount } from '@/hooks/useRunOnMount'
import { isTablet } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { Icon } from '@/ui/icons/Icon'
import { FastView } from '@/ui/port/FastView'
import { HERO_CHANNEL_AND_PROGRAM, hasPurchaseBadge } from '../CardData'
import { CardHeroProgress } from '../parts/CardHeroProgress'
import { getHeroTexts } from '../parts/getHeroTexts'
import type { CardPropsMobile } from './CardPropsMobile'
import { Card } from './ui/card/Card'

/** The size of a square logo. A wide one keeps this height and takes the width that it needs. */
export const LOGO_IMAGE_SIZE = { width: 40, height: 40 }

/**
 * Kept free at both sides of the logo and of the progress bar.
 */
const INSET = 12

interface CardHeroProps extends CardPropsMobile {
  /** Called once, at mount. */
  onCardLoaded?: (() => void) | undefined
}

export const useCardHero = ({ card, cardImageDimensions: { height }, onCardLoaded, theme }: CardHeroProps) => {
  useRunOnMount(() => {
    onCardLoaded?.()
  })
  const { title, episode } = getHeroTexts(card)
  // Without a programme the tile gets no texts, whatever `getHeroTexts` returns.
  const hasProgram = card.type === HERO_CHANNEL_AND_PROGRAM
  // The texts take two lines at most: a title without an episode may use both.
  const titleProps = { theme, numberOfLines: episode ? 1 : 2 }
  // The logo's box is centred in height and leaves the inset at each side: a tile of 100 gives it
  // a width of 76 and a top of 30.
  return {
    style: { width: height },
    contentContainerStyle: [styles.tile, { height, backgroundColor: theme.backgroundColor }],
    logoStyles: [styles.logo, { width: height - 2 * INSET, top: (height - LOGO_IMAGE_SIZE.height) / 2 }],
    opacityViewStyle: hasPurchaseBadge(card) ? styles.forSale : undefined,
    title: hasProgram ? { text: title, props: titleProps } : undefined,
    subTitle: hasProgram && episode ? { text: episode, props: { theme } } : undefined,
  }
}

/** A square tile with a channel's logo, and its current programme below. */
export const CardHero = (props: CardHeroProps) => {
  const { card, onPress } = props
  // `opacityViewStyle` is set only for a card with a purchase badge, so it also decides whether
  // the cart is drawn.
  const { logoStyles, opacityViewStyle, ...frame } = useCardHero(props)
  return (
    <Card {...frame} url={card.imageChannelUrl} resizeMode="contain" imageStyle={logoStyles} onPress={onPress}>
      {card.presentFavoriteIndicator && card.isFavorite && <Icon name="favorite" style={styles.favorite} />}
      {opacityViewStyle && (
        <FastView style={opacityViewStyle}>
          <Icon name="shoppingCart" style={styles.cart} />
        </FastView>
      )}
      {card.type === HERO_CHANNEL_AND_PROGRAM && (
        <CardHeroProgress startDate={card.startDate} endDate={card.endDate} style={styles.progress} />
      )}
    </Card>
  )
}

const FAVORITE_SIZE = isTablet ? 20 : 12

const styles = StyleSheet.create({
  // The border outlines the tile where no video runs behind it.
  tile: { alignItems: 'center', borderWidth: StyleSheet.hairlineWidth, borderColor: COLORS.light10 },
  logo: { height: LOGO_IMAGE_SIZE.height, position: 'absolute', zIndex: 1 },
  favorite: { position: 'absolute', top: 10, right: 10, width: FAVORITE_SIZE, height: FAVORITE_SIZE },
  // The cart stands in a corner, clear of the logo.
  forSale: { flex: 1, padding: 6, backgroundColor: COLORS.dark50 },
  cart: { width: 32, height: 32 },
  progress: { position: 'absolute', bottom: 8, left: INSET, right: INSET },
})
