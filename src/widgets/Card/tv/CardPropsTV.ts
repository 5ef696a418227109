import type { CardKindProps } from '../CardData'

export interface CardPropsTV extends CardKindProps {
  focused?: boolean | undefined
}

/** What a card kind's companion hook reads. */
export type CardContent = Omit<CardPropsTV, 'cardImageDimensions'>

/** The props that every image card hands to its frame. */
export const toFrameProps = ({ card, cardImageDimensions, focused }: CardPropsTV) => ({
  cardImageDimensions,
  focused,
  url: card.imageUrl,
  isBlurred: card.locked,
})
