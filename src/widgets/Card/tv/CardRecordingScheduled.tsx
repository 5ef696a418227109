/*
 * Draws a planned recording in `CardWithImage`, with the title and its icon below the picture. The
 * label for the centre comes from the air time; without an air time or a `futureLabel`, the
 * overlay is still drawn but gets no centre.
 */
import { toTitleData } from '../CardData'
import { CardImageOverlay } from '../parts/CardImageOverlay'
import { CardImageOverlayFuture } from '../parts/CardImageOverlayFuture'
import { CardTitle } from '../parts/CardTitle'
import { type CardPropsTV, toFrameProps } from './CardPropsTV'
import { CardWithImage } from './ui/card/CardWithImage'

export const CardRecordingScheduled = (props: CardPropsTV) => {
  const { card, theme } = props
  const { text, iconName } = toTitleData(card.title)
  const futureLabel = card.airTime?.futureLabel
  const center = futureLabel && <CardImageOverlayFuture theme={theme} {...futureLabel} />
  return (
    <CardWithImage {...toFrameProps(props)} childrenImageOverlay={<CardImageOverlay theme={theme} center={center} />}>
      <CardTitle theme={theme} icon={iconName}>
        {text}
      </CardTitle>
    </CardWithImage>
  )
}
