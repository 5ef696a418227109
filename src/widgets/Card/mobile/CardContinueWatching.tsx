/*
 * Draws a progress overlay on a rail card, with the title and the episode from the shared title
 * hook.
 */
import { CardProgressOverlay } from '../parts/CardProgressOverlay'
import type { CardPropsMobile } from './CardPropsMobile'
import { ImageCard } from './ui/ImageCard'
import { useEpisodeTitle } from './ui/useEpisodeTitle'

export const useContinueWatching = useEpisodeTitle

/**
 * The hook's result is spread last and supplies `multilineTitle`.
 */
export const CardContinueWatching = (props: CardPropsMobile) => (
  <ImageCard {...props} {...useContinueWatching(props)}>
    <CardProgressOverlay card={props.card} theme={props.theme} bottom />
  </ImageCard>
)
