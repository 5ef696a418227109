/*
 * Reuses the catch-up series card and adds a rented badge, which a locked card hides.
 */
import { CardBadgeRented } from '../parts/badges'
import type { CardPropsTV } from './CardPropsTV'
import { CardSeriesCatchup } from './CardSeriesCatchup'

export const CardRentals = (props: CardPropsTV) => (
  <CardSeriesCatchup {...props} badge={<CardBadgeRented theme={props.theme} />} />
)
