/*
 * Draws a scheduled recording as a row with a poster, its future label in the centre of the
 * poster.
 */
import { CardImageOverlay } from '../parts/CardImageOverlay'
import { CardImageOverlayFuture } from '../parts/CardImageOverlayFuture'
import type { CardPropsMobile } from './CardPropsMobile'
import { PosterRow } from './ui/PosterRow'

export const CardRecordingScheduled = (props: CardPropsMobile) => {
  const { card, theme } = props
  const futureLabel = card.airTime?.futureLabel
  // Without a label the centre stays empty. A locked card shows its lock image instead.
  const center = futureLabel && <CardImageOverlayFuture theme={theme} {...futureLabel} />
  const overlay = <CardImageOverlay theme={theme} locked={card.locked} lockImage={card.lockImage} center={center} />
  return <PosterRow {...props} overlay={overlay} />
}
