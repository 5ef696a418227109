/*
 * Layers a gradient, a lock, a badge and a rating over the image of a `Card`, in the order of the
 * children, so the gradient lies under the rest. The lock excludes the other two: a locked card
 * shows `lockImage` in the centre, an unlocked one may show badge and rating together.
 */
import type { ReactNode } from 'react'
import { CardAreaGradient } from '../parts/CardAreaGradient'
import { CardImageRating } from '../parts/Rating'
import { Bottom, Center, TopRight } from '../parts/slots'
import { useMultilineTitle } from '../parts/useMultilineTitle'
import { type CardPropsTV, toFrameProps } from './CardPropsTV'
import { Card } from './ui/card/Card'

/** A picture with its title, and its rating while it has the focus. */
export const CardSeriesCatchup = (props: CardPropsTV & { badge?: ReactNode }) => {
  const { card, focused, theme, badge } = props
  const { multilineTitle } = useMultilineTitle({ theme, title: card.title })
  // Goes to the gradient too, which thus learns whether a rating is due at the bottom.
  const showsRating = Boolean(focused && card.rating)
  return (
    <Card {...toFrameProps(props)} multilineTitle={multilineTitle}>
      <CardAreaGradient theme={theme} bottom={showsRating} />
      {card.locked && <Center>{card.lockImage}</Center>}
      {!card.locked && badge && <TopRight framed={focused}>{badge}</TopRight>}
      {!card.locked && showsRating && (
        <Bottom>
          <CardImageRating theme={theme} rating={card.rating} />
        </Bottom>
      )}
    </Card>
  )
}
