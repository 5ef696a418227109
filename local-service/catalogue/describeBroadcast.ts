/*
 * Turns a scheduled broadcast into the text, pictures, metas and tags of its programme.
 * describeBroadcast picks a describer by kind and keeps the result in a module-wide map, so
 * repeated airings get the same object. Shows have a second cache for what all their parts have in
 * common. As results are shared, a caller that wants to change a field has to copy it first.
 */
import { getOrAdd } from '../getOrAdd'
import type { WireObject } from '../wire'
import { crewOf } from './people'
import { pictureKey, slug, variantKey } from './pictureKeys'
import { seededRandom } from './random'
import type { Film, Show } from './readTable'
import type { Broadcast } from './schedule'
import { starRating } from './vod'
import { toImages, toMetas, toTags } from './wireValues'

/** The fields that don't depend on the air time. Shared between programmes, as the guide holds many thousands. */
interface Description {
  name: string
  text: string
  images: WireObject[]
  metas: Record<string, WireObject>
  tags: Record<string, WireObject>
}

/**
 * Keys are built from titles, so a title must be unique within its kind. The prefix on film keys
 * keeps a film apart from a show or series of the same name.
 */
const descriptions = new Map<string, Description>()

export const describeBroadcast = (broadcast: Broadcast): Description => {
  switch (broadcast.kind) {
    case 'film':
      return getOrAdd(descriptions, `film ${broadcast.film.title}`, () => describeFilm(broadcast.film))
    case 'episode': {
      const { series, season, episode } = broadcast
      return getOrAdd(descriptions, `${series.title} ${season} ${episode}`, () => describeEpisode(broadcast))
    }
    case 'show': {
      // The part goes into the key instead of the edition, so a show has at most 36 descriptions
      // however often it airs.
      const part = partOf(broadcast.show, broadcast.edition)
      return getOrAdd(descriptions, `${broadcast.show.title} ${part}`, () => describeShow(broadcast.show, part))
    }
  }
}

const PICTURES = ['16x9', '2x3', '1x1', '4x3'] as const

const describeFilm = (film: Film): Description => {
  const { actors, directors } = crewOf(film.title)
  return {
    name: film.title,
    text: film.synopsis ?? '',
    images: toImages(pictureKey('film', film.title), PICTURES),
    metas: toMetas({
      Year: film.year,
      Adult: film.access === 'adult' ? '1' : undefined,
      star_rating: starRating(film.title),
    }),
    tags: toTags({
      Genre: film.genres,
      ParentalRating: [String(film.age)],
      Actors: actors,
      Director: directors,
      AudioLanguage: ['English'],
      SubtitleLanguage: ['English', 'German'],
    }),
  }
}

const describeEpisode = ({ series, season, episode }: Extract<Broadcast, { kind: 'episode' }>): Description => {
  // Seasons and episodes count from 1, the arrays from 0. An episode that isn't in the table falls
  // back to the synopsis of the series and has no name. The Year below assumes one season a year:
  // season 3 of a series from 2020 gets 2022.
  const part = series.seasons[season - 1]?.[episode - 1]
  const key = pictureKey('series', series.title)
  return {
    name: series.title,
    text: part?.synopsis ?? series.synopsis,
    images: toImages(variantKey(key, `s${season}e${episode}`), PICTURES),
    metas: toMetas({
      SeriesID: slug(series.title),
      SeasonNumber: season,
      EpisodeNumber: episode,
      EpisodeName: part?.title,
      Year: series.year + season - 1,
    }),
    tags: toTags({
      Genre: series.genres,
      ParentalRating: [String(series.age)],
      SeriesName: [series.title],
      Actors: crewOf(series.title).actors,
      AudioLanguage: ['English'],
      SubtitleLanguage: ['English', 'German'],
    }),
  }
}

/** With season 1, this episode number marks a series whose episodes are not numbered. */
export const UNCOUNTED = 9999

/**
 * Numbered shows run through a cycle of 12 × 3 = 36 parts. With a title of 10 characters, edition
 * 30 gives (30 + 10) % 36 = 4, shown as season 1, episode 5, and edition 66 gives the same part
 * again.
 */
const SEASON_LENGTH = 12
const SEASONS = 3

/** The episode number, or -1 for the news and other unnumbered daily programmes. */
const partOf = ({ title, episodes }: Show, edition: number) =>
  episodes.length ? (edition + title.length) % (SEASON_LENGTH * SEASONS) : -1

interface ShowFacts {
  images: WireObject[][]
  tags: Record<string, WireObject>
  isPopular: boolean
}

const showFacts = new Map<string, ShowFacts>()

const factsOf = (show: Show): ShowFacts =>
  getOrAdd(showFacts, show.title, () => {
    const key = pictureKey('show', show.title)
    // A show without episodes still gets one key, so that describeShow finds an entry at index 0.
    const keys = show.episodes.length ? show.episodes.map((_, i) => variantKey(key, i)) : [key]
    return {
      images: keys.map(name => (show.picture ? toImages(name, PICTURES) : [])),
      tags: toTags({
        Genre: [show.genre],
        ParentalRating: [String(show.age)],
        SeriesName: show.minutes ? [show.title] : undefined,
        AudioLanguage: ['English'],
      }),
      isPopular: show.minutes > 0 && seededRandom(show.title).chance(0.15),
    }
  })

const describeShow = (show: Show, part: number): Description => {
  const { images, tags, isPopular } = factsOf(show)
  // A part below 0 means there are no episodes, and % 0 would give NaN. Otherwise the episode
  // titles repeat within the cycle: with 5 of them, part 17 uses index 2 but is numbered season 2,
  // episode 6.
  const variant = part < 0 ? 0 : part % show.episodes.length
  return {
    name: show.title,
    text: show.synopsis,
    images: images[variant] as WireObject[],
    metas: toMetas({
      ...(show.minutes && {
        SeriesID: slug(show.title),
        SeasonNumber: part < 0 ? 1 : Math.floor(part / SEASON_LENGTH) + 1,
        EpisodeNumber: part < 0 ? UNCOUNTED : (part % SEASON_LENGTH) + 1,
      }),
      EpisodeName: show.episodes[variant],
      Adult: show.genre === 'Adult' ? '1' : undefined,
      Popular: isPopular ? '1' : undefined,
    }),
    tags,
  }
}
