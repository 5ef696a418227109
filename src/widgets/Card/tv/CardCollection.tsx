import { hasPurchaseBadge } from '../CardData'
import { CardBadgePurchase } from '../parts/badges'
import { CardAreaGradient } from '../parts/CardAreaGradient'
import { CardImageOverlayFuture } from '../parts/CardImageOverlayFuture'
import { CardImageRating } from '../parts/Rating'
import { Bottom, Center, TopRight } from '../parts/slots'
import { useMultilineTitle } from '../parts/useMultilineTitle'
import { type CardContent, type CardPropsTV, toFrameProps } from './CardPropsTV'
import { Card } from './ui/card/Card'

export const useCardCollection = ({ card, focused, theme }: CardContent) => ({
  ...useMultilineTitle({ theme, title: card.title, episode: card.episode, locked: card.locked }),
  /** True when the card shows the purchase badge. */
  isCardPurchased: hasPurchaseBadge(card),
  shouldShowRating: Boolean(focused && card.rating),
})

export const CardCollection = (props: CardPropsTV) => {
  const { card, focused, theme } = props
  const { multilineTitle, isCardPurchased, shouldShowRating } = useCardCollection(props)
  const futureLabel = card.airTime?.futureLabel
  return (
    <Card {...toFrameProps(props)} multilineTitle={multilineTitle}>
      <CardAreaGradient theme={theme} bottom={shouldShowRating} center={Boolean(futureLabel)} />
      {card.locked ? (
        <Center>{card.lockImage}</Center>
      ) : (
        <>
          {isCardPurchased && (
            <TopRight framed={focused}>
              <CardBadgePurchase />
            </TopRight>
          )}
          {shouldShowRating && (
            <Bottom>
              <CardImageRating theme={theme} rating={card.rating} />
            </Bottom>
          )}
          {futureLabel && (
            <Center>
              <CardImageOverlayFuture theme={theme} {...futureLabel} />
            </Center>
          )}
        </>
      )}
    </Card>
  )
}
