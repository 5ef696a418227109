import type { WireAsset } from '../wire'
import { MEDIA_TYPES } from './mediaTypes'
import { mediaFile } from './vod'
import { toImages, toMetas, toTags } from './wireValues'

export const TUTORIAL_ID = 72_001
/** The same in German. The application knows only the first id. */
export const GERMAN_TUTORIAL_ID = 72_002

export const isTutorial = (id: number) => id === TUTORIAL_ID || id === GERMAN_TUTORIAL_ID

const SECONDS = 40

/** The video behind the welcome popup. It is found by its id only, and is in no list of films. */
export const buildTutorial = (id: number, created: number): WireAsset => ({
  objectType: 'RevudaMediaAsset',
  id,
  type: MEDIA_TYPES.Movie,
  name: 'Welcome to Lumo',
  description: 'The remote control, the guide, start-over and recordings in under a minute.',
  images: toImages('logo-lumo', ['16x9', '1x1']),
  mediaFiles: [mediaFile(id, 'VOD', SECONDS)],
  metas: toMetas({ duration: SECONDS * 1000, Adult: '0' }),
  tags: toTags({ ParentalRating: ['0'] }),
  createDate: created,
  updateDate: created,
  externalId: `tutorial-${id}`,
})
