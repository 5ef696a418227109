/*
 * Draws a rented title as a rail card, with the lock image when it is locked and the rented badge
 * otherwise.
 */
import { CardBadgeRented } from '../parts/badges'
import { Center, TopRight } from '../parts/slots'
import { useMultilineTitle } from '../parts/useMultilineTitle'
import type { CardContent, CardPropsMobile } from './CardPropsMobile'
import { ImageCard } from './ui/ImageCard'

/**
 * Only the title is passed on, so the card's episode isn't shown here.
 */
export const useCardRentals = ({ card, theme }: CardContent) => useMultilineTitle({ theme, title: card.title })

export const CardRentals = (props: CardPropsMobile) => (
  <ImageCard {...props} {...useCardRentals(props)}>
    {props.card.locked ? (
      <Center>{props.card.lockImage}</Center>
    ) : (
      <TopRight>
        <CardBadgeRented theme={props.theme} />
      </TopRight>
    )}
  </ImageCard>
)
