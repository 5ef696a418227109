/*
 * Draws an episode as a poster row, with the caller's `childrenImageOverlay` laid over the poster.
 */
import type { ReactNode } from 'react'
import type { CardPropsMobile } from './CardPropsMobile'
import { PosterRow } from './ui/PosterRow'

interface CardSeriesEpisodesProps extends CardPropsMobile {
  childrenImageOverlay?: ReactNode
}

export const CardSeriesEpisodes = ({ childrenImageOverlay, ...props }: CardSeriesEpisodesProps) => (
  <PosterRow {...props} overlay={childrenImageOverlay} />
)
