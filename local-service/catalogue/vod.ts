/*
 * Turns the film and series tables into catalogue assets, together with a map from asset id to the
 * offer that sells it. `buildVod` drives the work: it derives an id and a creation date from each
 * title's place in its table, has the film or series builder make the assets, and registers the
 * offer with them. Both builders take their shared metas and tags from `describe`, whose random
 * values are seeded by the title and so repeat from run to run. Only the creation dates and the
 * rental windows built on them move with `today`.
 */
import {
  ADULT_ADD_ON,
  BASIC_PLAN,
  CINEMA_ADD_ON,
  COMPLETE_PLAN,
  RENTAL_7_DAYS,
  RENTAL_48_HOURS,
} from '../commerce/products'
import type { Offer, WireAsset, WireObject } from '../wire'
import { FILMS } from './films'
import { FILES_FORMAT, type ImageTypeName, MEDIA_TYPES } from './mediaTypes'
import { crewOf } from './people'
import { pictureKey, slug, variantKey } from './pictureKeys'
import { seededRandom } from './random'
import type { Access, Film, Series } from './readTable'
import { SERIES } from './series'
import { toImages, toMetas, toTags } from './wireValues'

/**
 * Ids are these bases plus the place in the table, so inserting or reordering a title renumbers
 * those after it. The ranges hold 10,000 films and 1,000 series before they run into the next
 * base.
 */
const FIRST_FILM = 20_001
const FIRST_SERIES = 30_001
const FIRST_EPISODE = 31_001

const DAY = 86_400

/**
 * Access levels set to `undefined` get no entry in the offers map. Titles with the same access
 * share one `Offer` object, so changing it through one asset would change it for all of them.
 */
const OFFERS: Record<Access, Offer | undefined> = {
  free: undefined,
  base: { subscriptions: [BASIC_PLAN, COMPLETE_PLAN] },
  cinema: { subscriptions: [CINEMA_ADD_ON, COMPLETE_PLAN] },
  rent: { rentals: [RENTAL_48_HOURS] },
  rent2: { rentals: [RENTAL_48_HOURS, RENTAL_7_DAYS] },
  adult: { subscriptions: [ADULT_ADD_ON], rentals: [RENTAL_48_HOURS] },
  // Paid to the partner, whose own application plays it.
  vesper: undefined,
}

const POSTERS: ImageTypeName[] = ['16x9', '2x3', '1x1', '3x4', '4x3', '5x3', 'background', 'title_card', 'title_logo']
const STILLS: ImageTypeName[] = ['16x9', '2x3', '1x1', '4x3', '5x3']

const COUNTRIES = [
  'Norway',
  'Portugal',
  'Ireland',
  'Denmark',
  'Italy',
  'Czechia',
  'Canada',
  'Greece',
  'Poland',
  'France',
]

/** All streams lie below `/media/`; the server completes the address. */
export const mediaFile = (assetId: number, role: 'LIVE' | 'VOD' | 'TRAILER', seconds?: number): WireObject => ({
  objectType: 'RevudaMediaFile',
  id: assetId * 10 + { LIVE: 1, VOD: 1, TRAILER: 2 }[role],
  assetId,
  type: FILES_FORMAT[role][0],
  typeId: { LIVE: 1, VOD: 2, TRAILER: 3 }[role],
  url: `/media/${role.toLowerCase()}/${assetId}/manifest.mpd`,
  externalId: `${role.toLowerCase()}-${assetId}`,
  status: true,
  ...(seconds && { duration: seconds }),
})

/** The viewer rating, out of ten. */
export const starRating = (title: string) => Math.round(seededRandom(`${title}-stars`).between(6.1, 9.2) * 10) / 10

const LANGUAGES = ['English', 'German', 'French', 'Spanish']

/** The details-page fields that films, series and episodes share. */
const describe = (film: Film, created: number) => {
  // The draws below happen in the order in which the properties are written. Adding, removing or
  // moving one changes the values drawn after it for that title.
  const random = seededRandom(film.title)
  const crew = crewOf(film.title)
  const metas = {
    Year: film.year,
    Adult: film.access === 'adult' ? '1' : '0',
    star_rating: starRating(film.title),
    'brelo-rating': random.chance(0.5) ? random.whole(58, 97) : undefined,
    default_ratio: '2x3',
    ...(film.access === 'vesper' && { ExternalPackageProvider: 'hbo' }),
    ...markerOf(film, random.chance(0.08)),
  }
  // Language lists are prefixes of `LANGUAGES`, so English is in each of them. The `rent` prefix
  // matches both `rent` and `rent2`; other access levels get no `BillingId`, not even `adult`,
  // which can be rented too.
  const tags = {
    Genre: film.genres,
    Country: [random.pick(COUNTRIES)],
    CountryOfOrigin: [random.pick(COUNTRIES)],
    Director: crew.directors,
    Actors: film.genres.includes('Documentary') ? crew.actors.slice(0, 2) : crew.actors,
    ParentalRating: [String(film.age)],
    AudioLanguage: LANGUAGES.slice(0, random.whole(1, 4)),
    SubtitleLanguage: LANGUAGES.slice(0, random.whole(2, 4)),
    Quality: [film.year > 2022 ? 'UHD' : 'HD'],
    audioType: [film.year > 2021 ? '5.1' : 'Stereo'],
    ...(film.access.startsWith('rent') && { BillingId: [billingWindow(created)] }),
  }
  return { metas, tags }
}

const markerOf = ({ year, access }: Film, isLast: boolean) => {
  // Tested first, so a title from 2025 on shows "New" even when it was also drawn for "Last days".
  if (year >= 2025) return { ContentMarkerText: 'New', MarkerBackgroundColor: '#ff5a3c', MarkerTextColor: '#ffffff' }
  if (isLast && access !== 'free')
    return { ContentMarkerText: 'Last days', MarkerBackgroundColor: '#ffd23f', MarkerTextColor: '#1d2233' }
  // Spreading `undefined` into the metas adds no fields, so such a title has no marker.
  return undefined
}

/** An identifier, then from when until when the title can be rented, in local time. */
const billingWindow = (created: number) => {
  const text = (seconds: number) => {
    const date = new Date(seconds * 1000)
    // Day and month are not padded, and the hour is written as midnight whatever time `seconds`
    // falls on.
    return `${date.getDate()}/${date.getMonth() + 1}/${date.getFullYear()} 00:00:00`
  }
  return `rental;${text(created - 30 * DAY)};${text(created + 3 * 365 * DAY)}`
}

/** Newer titles came later into the catalogue; all of them before today. */
const createDateOf = (today: number, place: number, year: number) => today - (place * 2 + (2026 - year) * 60 + 1) * DAY

/** The partner's newest titles have no file here and open the partner's application; the older ones play here. */
const playsElsewhere = ({ access, year }: Film) => access === 'vesper' && year >= 2025

const toFilmAsset = (film: Film, id: number, created: number): WireAsset => {
  const { metas, tags } = describe(film, created)
  const key = pictureKey('film', film.title)
  // Media files and credit offsets count in seconds, the `duration` meta in milliseconds. A film
  // of 100 minutes gives 6000, a duration of 6,000,000 and credits from 5760.
  const seconds = film.minutes * 60
  const isElsewhere = playsElsewhere(film)
  return {
    objectType: 'RevudaMediaAsset',
    id,
    type: MEDIA_TYPES.Movie,
    name: film.title,
    description: film.synopsis,
    images: film.picture ? toImages(key, POSTERS) : [],
    mediaFiles: isElsewhere ? [] : [mediaFile(id, 'VOD', seconds), mediaFile(id, 'TRAILER', 90)],
    metas: toMetas({
      ...metas,
      duration: seconds * 1000,
      original_name: ORIGINAL_NAMES[film.title],
      CreditStartOffset: seconds - 240,
      ...(isElsewhere && {
        Deeplink: `https://vesper.example/watch/${slug(film.title)}`,
        DeeplinkURN: `urn:vesper:${slug(film.title)}`,
      }),
    }),
    tags: toTags(tags),
    ...(film.isHomeOnly && { geoBlockRuleId: HOME_ONLY_RULE }),
    createDate: created,
    updateDate: created,
    externalId: `film-${id}`,
  }
}

/** The id of the geo-blocking rule. */
const HOME_ONLY_RULE = 1

/**
 * Looked up by the exact title, including its curly apostrophe, so a title changed in the film
 * table must be changed here too. Titles without an entry yield `undefined`.
 */
const ORIGINAL_NAMES: Record<string, string> = {
  'Вечерний паром': 'The Evening Ferry',
  'Το φως του Αυγούστου': 'The Light of August',
  'The Cartographer’s Daughter': 'Kartografens datter',
  'The Glassblower of Murra': 'Il soffiatore di Murra',
  'Peach Season': 'A estação dos pêssegos',
  'White Harvest': 'Bílá sklizeň',
}

const toSeriesAssets = (series: Series, id: number, firstEpisode: number, created: number): WireAsset[] => {
  // Drawn once per series and spread into each episode, so all episodes carry the same ratings,
  // marker and tags. Episodes then override `default_ratio` and `Year`, which works only because
  // those fields come after the spread.
  const { metas, tags } = describe(series, created)
  const key = pictureKey('series', series.title)
  const common = { createDate: created, updateDate: created }
  // The series and its episodes carry this same value as `SeriesID`. It comes from the title
  // alone, so two series with one title would share it.
  const seriesId = slug(series.title)
  const seriesTags = { ...tags, SeriesName: [series.title] }
  const isElsewhere = playsElsewhere(series)
  const asset: WireAsset = {
    objectType: 'RevudaMediaAsset',
    id,
    type: MEDIA_TYPES.Series,
    name: series.title,
    description: series.synopsis,
    images: toImages(key, POSTERS),
    mediaFiles: isElsewhere ? [] : [mediaFile(id, 'TRAILER', 90)],
    metas: toMetas({
      ...metas,
      SeriesID: seriesId,
      ...(isElsewhere && { Deeplink: `https://vesper.example/series/${seriesId}` }),
    }),
    tags: toTags(seriesTags),
    externalId: `series-${id}`,
    ...common,
  }
  // Counts on across seasons, while the season and episode numbers come from the indexes and
  // restart at 1.
  let episodeId = firstEpisode
  const episodes = series.seasons.flatMap((season, seasonIndex) =>
    season.map((episode, episodeIndex): WireAsset => {
      const current = episodeId++
      const seconds = series.minutes * 60
      return {
        objectType: 'RevudaMediaAsset',
        id: current,
        type: MEDIA_TYPES.Episode,
        name: episode.title,
        description: episode.synopsis,
        images: toImages(variantKey(key, `s${seasonIndex + 1}e${episodeIndex + 1}`), STILLS),
        mediaFiles: isElsewhere ? [] : [mediaFile(current, 'VOD', seconds)],
        metas: toMetas({
          ...metas,
          default_ratio: '16x9',
          Year: series.year + seasonIndex,
          SeriesID: seriesId,
          SeasonNumber: seasonIndex + 1,
          EpisodeNumber: episodeIndex + 1,
          EpisodeName: episode.title,
          duration: seconds * 1000,
          IntroStartOffset: 35,
          IntroEndOffset: 80,
          ...(episodeIndex > 0 && { PreviousStartOffset: 0, PreviousEndOffset: 30 }),
          CreditStartOffset: seconds - 60,
        }),
        tags: toTags(seriesTags),
        externalId: `episode-${current}`,
        ...common,
      }
    }),
  )
  // The series comes first and is exactly one asset; `buildVod` relies on that when it counts the
  // episodes.
  return [asset, ...episodes]
}

/** Films, series and episodes, and their offers. `today` is the start of the day in seconds. */
export const buildVod = (today: number): { assets: WireAsset[]; offers: Map<number, Offer> } => {
  const offers = new Map<number, Offer>()
  const assets: WireAsset[] = []
  const add = (asset: WireAsset, access: Access) => {
    const offer = OFFERS[access]
    if (offer) offers.set(asset.id, offer)
    assets.push(asset)
  }
  for (const [place, film] of FILMS.entries())
    add(toFilmAsset(film, FIRST_FILM + place, createDateOf(today, place, film.year)), film.access)
  let nextEpisode = FIRST_EPISODE
  for (const [place, series] of SERIES.entries()) {
    // The third series in the table, from 2023, has place 2 and is dated 2 * 2 + 3 * 60 + 1 = 185
    // days before `today`.
    const created = createDateOf(today, place, series.year)
    const family = toSeriesAssets(series, FIRST_SERIES + place, nextEpisode, created)
    // Offers are looked up by asset id, so each episode needs its own entry beside the one of its
    // series.
    for (const asset of family) add(asset, series.access)
    // Leaves out the series itself, whose id comes from another range. A first series with 16
    // episodes takes 31001 to 31016, and the next one starts at 31017.
    nextEpisode += family.length - 1
  }
  return { assets, offers }
}
