import type { WireAsset } from '../wire'
import { MEDIA_TYPES } from './mediaTypes'
import { mediaFile } from './vod'
import { toImages, toMetas, toTags } from './wireValues'

export const TUTORIAL_ID = 72_001

const SECONDS = 40

/** The video behind the welcome popup. It is found by its id only, and is in no list of films. */
export const buildTutorial = (created: number): WireAsset => ({
  objectType: 'RevudaMediaAsset',
  id: TUTORIAL_ID,
  type: MEDIA_TYPES.Movie,
  name: 'Welcome to Lumo',
  description: 'The remote control, the guide, start-over and recordings in under a minute.',
  images: toImages('logo-lumo', ['16x9', '1x1']),
  mediaFiles: [mediaFile(TUTORIAL_ID, 'VOD', SECONDS)],
  metas: toMetas({ duration: SECONDS * 1000, Adult: '0' }),
  tags: toTags({ ParentalRating: ['0'] }),
  createDate: created,
  updateDate: created,
  externalId: 'tutorial',
})
