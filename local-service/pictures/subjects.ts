/*
 * Turns a picture key into a description of what to draw. The catalogue's films, series, channels,
 * shows, people and subscriptions, together with three logos, become a map from key to subject,
 * built on the first lookup. A key found there gives its subject, or, with a suffix after ~, a
 * still derived from it. Other keys are read as a scene and a light, and whatever is left gets the
 * bands scene in a light picked by hash.
 */
import { CHANNELS } from '../catalogue/channels'
import { FILMS } from '../catalogue/films'
import { ACTORS, crewOf, DIRECTORS } from '../catalogue/people'
import { pictureKey } from '../catalogue/pictureKeys'
import { hash } from '../catalogue/random'
import type { Film } from '../catalogue/readTable'
import { SHORTS } from '../catalogue/schedule'
import { SERIES } from '../catalogue/series'
import { SUBSCRIPTIONS } from '../commerce/products'
import { translate } from '../operator/germanNames'
import type { PictureSubject, Style } from './PictureSubject'
import { type Light, PALETTES } from './palettes'
import { isScene } from './scenes/sceneOf'

/**
 * Only a title's first genre is looked up here; a genre that is not listed, or no genre, gives the
 * drama style.
 */
const STYLES: Record<string, Style> = {
  Thriller: 'thriller',
  Crime: 'thriller',
  Horror: 'thriller',
  Mystery: 'thriller',
  Drama: 'drama',
  Romance: 'romance',
  Comedy: 'comedy',
  'Science Fiction': 'scifi',
  Family: 'family',
  Animation: 'family',
  Documentary: 'documentary',
  History: 'epic',
  Fantasy: 'epic',
  Adventure: 'epic',
  Sport: 'sport',
  Music: 'music',
}

/**
 * Gives a list of one or none, so that flatMap drops titles without a picture.
 */
const titleSubject = (kind: 'film' | 'series', title: Film): PictureSubject[] => {
  if (!title.picture) return []
  const { actors, directors } = crewOf(title.title)
  // Looks at every genre, unlike the style: a title with History first and Documentary second gets
  // the epic style but no cast.
  const isDocumentary = title.genres.includes('Documentary')
  return [
    {
      key: pictureKey(kind, title.title),
      kind: 'title',
      title: title.title,
      style: STYLES[title.genres[0] ?? ''] ?? 'drama',
      ...title.picture,
      cast: isDocumentary ? undefined : actors.slice(0, 2),
      credit: kind === 'film' ? `A film by ${directors[0]}` : `A series by ${directors[0]}`,
      brand: title.access === 'vesper' ? 'Vesper' : undefined,
    },
  ]
}

/**
 * Assigned by place in SUBSCRIPTIONS, so reordering the products moves the pictures. A sixth
 * product starts again with the balloon.
 */
const PACKAGE_PICTURES = [
  { scene: 'balloon', light: 'dawn' },
  { scene: 'aurora', light: 'violet' },
  { scene: 'feast', light: 'gold' },
  { scene: 'stadium', light: 'teal' },
  { scene: 'room', light: 'crimson' },
] as const

/** Both names of what has a German one, too. */
const inBothLanguages = (name: string) => [...new Set([name, translate(name, 'de')])]

/**
 * The map built from this keeps the last subject of a key, so a later entry replaces an earlier
 * one with the same key.
 */
const list = (): PictureSubject[] => [
  ...FILMS.flatMap(film => titleSubject('film', film)),
  ...SERIES.flatMap(series => titleSubject('series', series)),
  ...CHANNELS.flatMap(({ name, logo }) =>
    inBothLanguages(name).map(
      (title): PictureSubject => ({ key: pictureKey('channel', title), kind: 'channel', title, ...logo }),
    ),
  ),
  ...[...CHANNELS.flatMap(({ shows }) => shows), ...SHORTS].flatMap(({ title, picture }): PictureSubject[] =>
    picture ? [{ key: pictureKey('show', title), kind: 'still', ...picture }] : [],
  ),
  ...[...ACTORS, ...DIRECTORS].map(
    (name): PictureSubject => ({ key: pictureKey('person', name), kind: 'person', title: name }),
  ),
  ...SUBSCRIPTIONS.flatMap(({ name }, place) =>
    inBothLanguages(name).map(
      (title): PictureSubject => ({
        key: pictureKey('package', title),
        kind: 'package',
        title,
        ...(PACKAGE_PICTURES[place % PACKAGE_PICTURES.length] ?? PACKAGE_PICTURES[0]),
      }),
    ),
  ),
  {
    key: pictureKey('logo', 'Lumo'),
    kind: 'logo',
    title: 'lumo',
    face: 'unboundedBold',
    colours: ['#ff5a3c', '#ffffff'],
  },
  { key: pictureKey('logo', 'Vesper'), kind: 'logo', title: 'Vesper', face: 'abril', colours: ['#b9a5ff', '#ffffff'] },
  {
    key: pictureKey('logo', 'Premium'),
    kind: 'logo',
    title: 'Premium',
    face: 'abril',
    colours: ['#f2c14e', '#ffffff'],
  },
]

let subjects: Map<string, PictureSubject> | undefined

/**
 * hasOwn keeps inherited names such as toString from passing as lights.
 */
const isLight = (name: string): name is Light => Object.hasOwn(PALETTES, name)

/**
 * What the key in a picture's address shows. `city-neon`, a scene and a light, is a picture that belongs to no asset:
 * pages and menus of the category tree use such keys. Any other key gets plain shapes in colours of its own.
 */
export const findSubject = (key: string): PictureSubject => {
  const [name = '', variant] = key.split('~')
  subjects ??= new Map(list().map(subject => [subject.key, subject]))
  const subject = subjects.get(name)
  if (subject) return variant === undefined ? subject : toStill(subject, key)
  const [scene = '', light = ''] = name.split('-')
  if (isScene(scene) && isLight(light)) return { key, kind: 'still', scene, light }
  const lights = Object.keys(PALETTES) as Light[]
  // The hash gives the same key the same light each time, as long as the set of palettes stays the
  // same.
  return { key, kind: 'still', scene: 'bands', light: lights[hash(key) % lights.length] as Light }
}

/** Per scene, the other scenes that a series' episode stills may show. */
const NEIGHBOURS: Record<string, string[]> = {
  sea: ['lighthouse', 'village', 'room', 'suitcase'],
  room: ['street', 'garden', 'facade', 'teacup'],
  city: ['street', 'facade', 'road', 'staircase', 'umbrellas'],
  street: ['facade', 'city', 'room', 'staircase', 'key'],
  facade: ['room', 'street', 'table', 'teacup', 'staircase'],
  garden: ['forest', 'balloon', 'clock', 'moth'],
  space: ['planet', 'orbits', 'arches', 'staircase'],
  stadium: ['road', 'street', 'teacup'],
  forest: ['mountains', 'garden', 'fox'],
  desert: ['road', 'arches', 'mountains', 'harbour'],
  arches: ['castle', 'street', 'room', 'library'],
  table: ['sea', 'feast', 'lighthouse'],
  teacup: ['room', 'street', 'village', 'suitcase', 'garden'],
  harbour: ['sea', 'street', 'city', 'library', 'facade'],
  key: ['street', 'room', 'clock', 'facade', 'library'],
  suitcase: ['village', 'mountains', 'room', 'road'],
  atlas: ['desert', 'mountains', 'sea', 'aurora', 'forest'],
}

/** A further still of a title: its own scene or a related one, in the same light. */
const toStill = (subject: PictureSubject, key: string): PictureSubject => {
  // People and logos have no scene, so a variant key gives them their ordinary picture, with the
  // key it already had.
  if (!('scene' in subject)) return subject
  // The title's own scene is always a candidate. For sea there are five, and a hash of 12 picks
  // index 2, the village.
  const places = [subject.scene, ...(NEIGHBOURS[subject.scene] ?? [])]
  // Films count here too, since titleSubject gives them the same kind. Packages and shows keep
  // their scene.
  const isSeries = subject.kind === 'title'
  const scene = isSeries ? (places[hash(key) % places.length] as string) : subject.scene
  return { key, kind: 'still', scene, light: subject.light }
}
