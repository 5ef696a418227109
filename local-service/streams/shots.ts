/** Every picture of every stream comes from a shot: a clip in `media/`, shown for this long. A still's clip repeats. */
export const SHOT_SECONDS = 8

/** What films and channels show in turn. The names are picture keys, as in `/pictures/sea-gold/16x9`. */
export const SCENERY = [
  'sea-gold',
  'city-neon',
  'mountains-dawn',
  'underwater-teal',
  'desert-desert',
  'harbour-night',
  'forest-forest',
  'stage-neon',
  'fox-dawn',
  'lighthouse-dusk',
  'village-spring',
  'planet-mars',
  'stadium-night',
  'feast-gold',
  'space-violet',
  'viaduct-gold',
]

/** By the number of a multiview channel: the shot in each of its tiles. */
export const MOSAIC_TILES = new Map([
  [32, ['stadium-night', 'stadium-gold', 'stadium-neon', 'stadium-teal']],
  [62, ['stage-neon', 'feast-gold', 'mountains-dawn', 'harbour-night']],
])

export const mosaicShot = (channelNumber: number) => `mosaic-${channelNumber}`

export const tutorialShot = (index: number, isGerman: boolean) => `tutorial-${isGerman ? 'de-' : ''}${index + 1}`

/** Neighbouring `variant`s are five shots apart, so they never show the same picture at the same time. */
export const sceneryAt = (variant: number, seconds: number) =>
  SCENERY[(5 * variant + Math.floor(seconds / SHOT_SECONDS)) % SCENERY.length] as string
