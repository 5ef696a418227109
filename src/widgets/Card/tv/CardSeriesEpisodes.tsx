/*
 * Draws an episode in `CardWithImage`, with an overlay on the picture and the title's text,
 * without its icon, below. On focus the title leaves, but the frame keeps its padded text area, as
 * it renders that around empty children too.
 */
import { toTitleData } from '../CardData'
import { CardSeriesEpisodesOverlay } from '../parts/CardSeriesEpisodesOverlay'
import { CardTitle } from '../parts/CardTitle'
import { type CardPropsTV, toFrameProps } from './CardPropsTV'
import { CardWithImage } from './ui/card/CardWithImage'

/** The focused episode has no title: the rail describes it below. */
export const CardSeriesEpisodes = (props: CardPropsTV) => {
  const { card, focused, theme } = props
  return (
    <CardWithImage
      {...toFrameProps(props)}
      childrenImageOverlay={<CardSeriesEpisodesOverlay card={card} theme={theme} />}
    >
      {!focused && <CardTitle theme={theme}>{toTitleData(card.title).text}</CardTitle>}
    </CardWithImage>
  )
}
