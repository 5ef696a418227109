/*
 * Draws a rail card with its title and episode, and adds nothing over the image.
 */
import type { CardPropsMobile } from './CardPropsMobile'
import { ImageCard } from './ui/ImageCard'
import { useEpisodeTitle } from './ui/useEpisodeTitle'

export const useSeriesCatchup = useEpisodeTitle

export const CardSeriesCatchup = (props: CardPropsMobile) => <ImageCard {...props} {...useSeriesCatchup(props)} />
