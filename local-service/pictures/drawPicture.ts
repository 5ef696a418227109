/*
 * Chooses the drawing function for a subject and an image type. The kind of the subject decides
 * first; the type matters only for channels and titles. The ratio is passed on and sets the width
 * of the drawing.
 */
import type { ImageTypeName } from '../catalogue/mediaTypes'
import { drawChannelLogo } from './channelLogo'
import type { Drawing } from './Drawing'
import type { PictureSubject } from './PictureSubject'
import { drawPortrait } from './portrait'
import { drawPackage, drawPoster, drawStill, drawTitleCard, drawTitleLogo } from './poster'

const WITH_TITLE: ImageTypeName[] = ['2x3', '3x4', '1x1']

/** Logos have a transparent background; all other pictures are opaque. */
export const isTransparent = ({ kind }: PictureSubject, type: ImageTypeName) =>
  kind === 'logo' || type === 'title_logo' || (kind === 'channel' && (type === '16x9' || type === '1x1'))

export const drawPicture = (subject: PictureSubject, type: ImageTypeName, ratio: number): Drawing => {
  switch (subject.kind) {
    case 'person':
      return drawPortrait(subject.title, ratio)
    case 'channel':
      // A channel gets a plate exactly where isTransparent promises no transparency, so the two
      // can't disagree.
      return drawChannelLogo(subject, ratio, !isTransparent(subject, type))
    case 'logo':
      return drawChannelLogo({ ...subject, mark: 'disc' }, ratio)
    case 'package':
      return drawPackage(subject, ratio)
    case 'still':
      return drawStill(subject, ratio)
    case 'title':
      if (type === 'title_logo') return drawTitleLogo(subject, ratio)
      if (type === 'title_card') return drawTitleCard(subject, ratio)
      // The types in WITH_TITLE show the title on the picture; the remaining ones get the bare
      // scene.
      return WITH_TITLE.includes(type) ? drawPoster(subject, ratio) : drawStill(subject, ratio)
  }
}
