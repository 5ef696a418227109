/*
 * Draws a recording overlay on a rail card, with the title and the episode from the shared title
 * hook.
 */
import { CardRecordingOverlay } from '../parts/CardRecordingOverlay'
import type { CardPropsMobile } from './CardPropsMobile'
import { ImageCard } from './ui/ImageCard'
import { useEpisodeTitle } from './ui/useEpisodeTitle'

export const useRecording = useEpisodeTitle

export const CardRecording = (props: CardPropsMobile) => (
  <ImageCard {...props} {...useRecording(props)}>
    <CardRecordingOverlay card={props.card} theme={props.theme} bottom />
  </ImageCard>
)
