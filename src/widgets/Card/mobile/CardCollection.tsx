/*
 * Draws a rail card whose title may carry an episode, with the lock image in the centre when the
 * card is locked, or a purchase badge in the top right corner when it can be bought.
 */
import { hasPurchaseBadge } from '../CardData'
import { CardBadgePurchase } from '../parts/badges'
import { Center, TopRight } from '../parts/slots'
import { useMultilineTitle } from '../parts/useMultilineTitle'
import type { CardContent, CardPropsMobile } from './CardPropsMobile'
import { ImageCard } from './ui/ImageCard'

/**
 * A locked card never gets the badge, so the lock and the badge can't both show.
 */
export const useCardCollection = ({ card, theme }: CardContent) => ({
  ...useMultilineTitle({ theme, title: card.title, episode: card.episode, locked: card.locked }),
  showsPurchaseBadge: !card.locked && hasPurchaseBadge(card),
})

export const CardCollection = (props: CardPropsMobile) => {
  const { multilineTitle, showsPurchaseBadge } = useCardCollection(props)
  return (
    <ImageCard {...props} multilineTitle={multilineTitle}>
      {props.card.locked && <Center>{props.card.lockImage}</Center>}
      {showsPurchaseBadge && (
        <TopRight>
          <CardBadgePurchase />
        </TopRight>
      )}
    </ImageCard>
  )
}
