import { useMultilineTitle } from '../../parts/useMultilineTitle'
import type { CardContent } from '../CardPropsMobile'

/** The title with the episode under it, also on a locked card. */
export const useEpisodeTitle = ({ card, theme }: CardContent) =>
  useMultilineTitle({ theme, title: card.title, episode: card.episode })
