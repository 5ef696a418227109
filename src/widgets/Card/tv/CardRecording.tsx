/*
 * Draws a recording as a `Card` with an overlay on its image. `useRecording` supplies the texts
 * and the `bottom` flag, and the rating element is built here because it depends on the focus.
 */
import { memo } from 'react'
import { CardRecordingOverlay } from '../parts/CardRecordingOverlay'
import { CardImageRating } from '../parts/Rating'
import { useMultilineTitle } from '../parts/useMultilineTitle'
import { type CardContent, type CardPropsTV, toFrameProps } from './CardPropsTV'
import { Card } from './ui/card/Card'

/**
 * `bottom` is true for a `watchedPercentage` of 0, since only undefined counts as missing, but
 * false for a series record with 0 episodes and nothing else to show.
 */
export const useRecording = ({ card, focused, theme }: CardContent) => ({
  ...useMultilineTitle({ focused, theme, title: card.title, episode: card.episode, airTime: card.airTime }),
  bottom:
    card.watchedPercentage !== undefined ||
    Boolean(card.isSeriesRecord && card.totalRecordedEpisodes) ||
    Boolean(focused && card.rating),
})

/**
 * Props are compared by reference, so a parent's render stops here while it passes the same
 * objects.
 */
export const CardRecording = memo((props: CardPropsTV) => {
  const { card, focused, theme } = props
  const { multilineTitle, bottom } = useRecording(props)
  const rating = focused && card.rating && <CardImageRating theme={theme} rating={card.rating} />
  return (
    <Card {...toFrameProps(props)} multilineTitle={multilineTitle}>
      <CardRecordingOverlay card={card} theme={theme} bottom={bottom} rating={rating} framed={focused} />
    </Card>
  )
})
