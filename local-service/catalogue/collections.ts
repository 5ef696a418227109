/*
 * Groups the catalogue's assets into the collections that the category tree refers to, as a map
 * from collection id to collection. A collection holds either a list of asset ids or a wsql
 * filter, and small local helpers push each kind into one shared array. Lists taken from the guide
 * are worked out only when their assetIds are first read, so the programmes function passed in
 * must still work after buildCollections has returned. Assets are found by name or by position, so
 * both matter here.
 */
import type { Catalogue, Collection, WireAsset } from '../wire'
import { clockTime, startOfDay } from './calendar'
import { CHANNELS } from './channels'
import { FILMS } from './films'
import { MEDIA_TYPES } from './mediaTypes'
import { hash } from './random'
import type { Film } from './readTable'
import { SERIES } from './series'
import { firstTag } from './wireValues'

const RAIL_LENGTH = 60

const { Movie, Series, Episode, Program, Package } = MEDIA_TYPES

/** Collection ids, which the category tree refers to. */
export const COLLECTIONS = {
  allChannels: 1001,
  onNow: 1002,
  sportChannels: 1003,
  filmChannels: 1004,
  kidsChannels: 1005,
  knowledgeChannels: 1006,
  newsChannels: 1007,
  musicChannels: 1008,
  nearbyChannels: 1009,

  fresh: 1101,
  suspense: 1102,
  love: 1103,
  rainySunday: 1104,
  laughter: 1105,
  smallExplorers: 1106,
  trueStories: 1107,
  otherWorlds: 1108,
  onceUponATime: 1109,
  underNinetyMinutes: 1110,
  rentTonight: 1111,
  included: 1112,
  cinema: 1113,
  vesper: 1114,
  praised: 1115,
  bySea: 1116,
  adult: 1117,
  weekendSeries: 1118,
  crimeSeries: 1119,
  free: 1120,
  longEvening: 1121,
  onStage: 1122,

  missedLastNight: 1131,
  catchUpSeries: 1132,
  matchesAgain: 1133,
  tonight: 1134,
  kidsAgain: 1135,

  basePlans: 1141,
  addOns: 1142,
  plansOfTheMonth: 1143,
  partnerPlans: 1144,

  signInButtons: 1151,
  selfService: 1152,
  shortcuts: 1153,
  premiumLogo: 1154,

  everything: 1161,
  searchedOften: 1162,
} as const

/** Builds the collections from the assets of a catalogue; the lists keep their order from day to day. */
export const buildCollections = (
  assets: WireAsset[],
  { channels, programmes }: Pick<Catalogue, 'channels' | 'programmes'>,
  today: Date,
): Map<number, Collection> => {
  // The type is part of the key, so a film and a series with the same title keep separate ids. Of
  // two assets with one type and name, the later wins.
  const ids = new Map(assets.map(asset => [`${asset.type} ${asset.name}`, asset.id]))
  // Tests membership in SERIES by object identity, so the title has to be the very object from the
  // table. A copied series would be looked up as a film.
  const titleId = (title: Film) =>
    ids.get(`${SERIES.includes(title as never) ? Series : Movie} ${title.title}`) as number

  // Pairs the two lists by position: channels[place] must be the asset of CHANNELS[place]. An
  // entry without an asset adds nothing.
  const channelIds = (genres: string[]) =>
    CHANNELS.flatMap(({ genre }, place) => (genres.includes(genre) ? (channels[place]?.id ?? []) : []))

  /** Films and series together, shuffled by the collection's name. */
  const titles = (name: string, test: (title: Film) => boolean) =>
    [...FILMS, ...SERIES]
      .filter(title => title.picture && title.access !== 'adult' && test(title))
      .map(title => ({ id: titleId(title), key: hash(`${name} ${title.title}`) }))
      .sort((a, b) => a.key - b.key)
      .slice(0, RAIL_LENGTH)
      .map(({ id }) => id)

  const withGenre =
    (...genres: string[]) =>
    (title: Film) =>
      title.genres.some(genre => genres.includes(genre))

  const collections: Collection[] = []
  const fixed = (id: number, name: string, assetIds: number[]) => collections.push({ id, name, assetIds })
  const query = (id: number, name: string, wsql: string, orderBy?: string, isEntitledOnly = false) =>
    collections.push({
      id,
      name,
      wsql,
      orderBy,
      ...(isEntitledOnly && {
        metaData: { FilterByEntitlementRequired: { objectType: 'RevudaStringValue', value: 'true' } },
      }),
    })
  // The name is both label and shuffle key, so renaming a collection reorders it and, when more
  // than 60 titles match, changes which of them make the cut.
  const mixed = (id: number, name: string, test: (title: Film) => boolean) => fixed(id, name, titles(name, test))
  const is = COLLECTIONS

  fixed(
    is.allChannels,
    'All channels',
    channels.filter(({ metas }) => metas.ChannelNumber).map(({ id }) => id),
  )
  const onNow = [1, 2, 3, 4, 5, 8, 10, 20, 23, 30, 33, 40, 41, 51, 56, 60, 62, 72, 99]
  fixed(
    is.onNow,
    'On now',
    CHANNELS.flatMap(({ number }, place) => (onNow.includes(number) ? (channels[place]?.id ?? []) : [])),
  )
  fixed(is.sportChannels, 'Sport', channelIds(['Sport']))
  fixed(is.filmChannels, 'Films and series', channelIds(['Movies', 'Series', 'Drama', 'Action']))
  fixed(is.kidsChannels, 'For children', channelIds(['Kids', 'Teens']))
  fixed(is.knowledgeChannels, 'Knowledge', channelIds(['Nature', 'Travel', 'History', 'Science', 'Culture', 'Design']))
  fixed(is.newsChannels, 'News', channelIds(['News', 'Business', 'Debate']))
  fixed(is.musicChannels, 'Music', channelIds(['Music', 'Culture']))
  fixed(is.nearbyChannels, 'Near you', channelIds(['Regional']))

  // Named like the menu's entry that opens it.
  mixed(is.fresh, 'Newly arrived', ({ year }) => year >= 2024)
  mixed(is.suspense, 'Leave the light on', withGenre('Thriller', 'Mystery', 'Horror', 'Crime'))
  mixed(is.love, 'Love, more or less', withGenre('Romance'))
  mixed(is.rainySunday, 'For a rainy Sunday', ({ genres, age }) => age <= 7 && genres.includes('Drama'))
  mixed(is.laughter, 'Laughing is allowed', withGenre('Comedy'))
  mixed(is.smallExplorers, 'Small explorers', ({ age, genres }) => age === 0 && genres.includes('Family'))
  mixed(is.trueStories, 'It really happened', withGenre('Documentary'))
  mixed(is.otherWorlds, 'Other worlds', withGenre('Science Fiction', 'Fantasy'))
  mixed(is.onceUponATime, 'In another century', withGenre('History'))
  query(is.underNinetyMinutes, 'Home before ten', `(and asset_type='${Movie}' duration<'5700000' adult!='1')`)
  mixed(is.rentTonight, 'Rent tonight', ({ access }) => access.startsWith('rent'))
  query(
    is.included,
    'Included in your plan',
    `(and (or asset_type='${Movie}' asset_type='${Series}') adult!='1')`,
    undefined,
    true,
  )
  mixed(is.cinema, 'The cinema shelf', ({ access }) => access === 'cinema')
  mixed(is.vesper, 'Only with Vesper', ({ access }) => access === 'vesper')
  query(
    is.praised,
    'Praised by viewers',
    `(and asset_type='${Movie}' star_rating>='8.2' adult!='1')`,
    'CREATE_DATE_DESC',
  )
  mixed(is.bySea, 'Within sight of the sea', ({ picture }) =>
    ['sea', 'lighthouse', 'underwater'].includes(picture?.scene ?? ''),
  )
  // Has to be a query, because titles() drops everything with adult access and mixed would give an
  // empty list.
  query(is.adult, 'After midnight', `(and asset_type='${Movie}' adult='1')`)
  query(is.weekendSeries, 'A weekend’s worth of series', `(and asset_type='${Series}')`)
  query(
    is.crimeSeries,
    'Who did it?',
    `(and asset_type='${Series}' (or Genre='Crime' Genre='Mystery' Genre='Thriller'))`,
  )
  mixed(is.free, 'On the house', ({ access }) => access === 'free')
  mixed(is.longEvening, 'For a long evening', ({ minutes }) => minutes >= 115)
  mixed(is.onStage, 'Curtain up', ({ genres, picture }) => genres.includes('Music') || picture?.scene === 'stage')

  query(
    is.catchUpSeries,
    'Catch up on',
    `(and asset_type='${Program}' start_date>'-604800' end_date<'0' adult!='1' SeriesID!='' (or Genre='Drama' Genre='Comedy' Genre='Crime' Genre='Documentary'))`,
    'START_DATE_DESC',
  )
  /** Resolved on first use, so that building the catalogue doesn't build the guide. */
  const fromGuide = (id: number, name: string, choose: () => WireAsset[]) => {
    // Undefined means not worked out yet. An empty result is kept too, so it isn't looked up
    // again.
    let assetIds: number[] | undefined
    collections.push({
      id,
      name,
      // A getter, so spreading or serialising the collection also triggers the lookup.
      get assetIds() {
        // Repeats go before the cut, so they take up no places. A repeated programme keeps the
        // place of its first occurrence but carries the id of its last, as a later Map entry
        // replaces only the value.
        assetIds ??= firstOfEach(choose()).slice(0, RAIL_LENGTH)
        return assetIds
      },
    })
  }
  // Finds what is on air at the given hours, with 0 for today and -1 for yesterday. Results run
  // hour by hour, then channel by channel, so the hours listed first fill a rail first.
  const at = (days: number, hours: number[]) =>
    hours.flatMap(hour => {
      // Hours may be fractions: 20.5 becomes minute 1230, which is 20:30.
      const moment = clockTime(startOfDay(today, days), hour * 60)
      return channels.slice(0, CHANNELS.length).flatMap(({ id, metas }) => {
        if (metas.Adult?.value === '1') return []
        // The start counts and the end doesn't, so at 20:30 a programme that starts then is found
        // and one that ends then is not. Without an endDate a programme never matches.
        const now = programmes(id).find(({ startDate = 0, endDate = 0 }) => startDate <= moment && endDate > moment)
        return now && !NEWS.includes(genreOf(now)) ? [now] : []
      })
    })
  const canBeSeenAgain = ({ enableCatchUp }: WireAsset) => enableCatchUp === true
  const hasGenre =
    (...genres: string[]) =>
    (programme: WireAsset) =>
      genres.includes(genreOf(programme))
  fromGuide(is.missedLastNight, 'Missed last night?', () => at(-1, [20.5, 22]).filter(canBeSeenAgain))
  fromGuide(is.tonight, 'Tonight', () => at(0, [20.5, 22]))
  // Yesterday comes first, and 21:00 before the earlier hours, so a list of more than 60 loses its
  // oldest matches.
  fromGuide(is.matchesAgain, 'Matches again', () =>
    [-1, -2, -3]
      .flatMap(day => at(day, [21, 16, 12, 14]))
      .filter(canBeSeenAgain)
      .filter(hasGenre('Sport')),
  )
  // KIDS_HOURS runs from 8 to 19.5, that is 08:00 to 19:30. A programme that spans several half
  // hours is found several times and merged by firstOfEach.
  fromGuide(is.kidsAgain, 'Again, again!', () =>
    at(-1, KIDS_HOURS).filter(canBeSeenAgain).filter(hasGenre('Kids', 'Animation')),
  )

  // Packages are told apart by position alone. Inserting or moving a plan in SUBSCRIPTIONS, whose
  // order buildPackages keeps, shifts the names on the next line and the collections built from
  // them.
  const packages = assets.filter(({ type }) => type === Package).map(({ id }) => id)
  const [basic, complete, cinema, sport, adult] = packages as [number, number, number, number, number]
  fixed(is.basePlans, 'Plans', [basic, complete])
  fixed(is.addOns, 'Add more', [cinema, sport])
  fixed(is.plansOfTheMonth, 'This month', [complete])
  fixed(is.partnerPlans, 'From our partners', [adult])

  // The three groups below don't overlap: a button_type decides first, then whether there are
  // images. Help has neither, so it lands in self-service; the search link has a scene and becomes
  // a shortcut.
  const links = assets.filter(({ type }) => type === MEDIA_TYPES.in_application_link_asset)
  fixed(
    is.signInButtons,
    'Sign in',
    links.filter(({ metas }) => metas.button_type).map(({ id }) => id),
  )
  fixed(
    is.selfService,
    'Self-service',
    links.filter(({ metas, images }) => !metas.button_type && !images.length).map(({ id }) => id),
  )
  fixed(
    is.shortcuts,
    'Shortcuts',
    links.filter(({ metas, images }) => !metas.button_type && images.length).map(({ id }) => id),
  )

  fixed(is.premiumLogo, 'Premium', [ids.get(`${MEDIA_TYPES.Logo} Premium`) as number])

  const searchable = [Movie, Series, Episode, Program].map(type => `asset_type='${type}'`).join(' ')
  query(is.everything, 'Everything', `(or ${searchable})`)
  // Chosen by year and length, not by counting searches: a title from 2022 qualifies at 96 minutes
  // but not at 95.
  mixed(is.searchedOften, 'Often searched', ({ year, minutes }) => year >= 2022 && minutes > 95)
  return new Map(collections.map(collection => [collection.id, collection]))
}

/** Every half hour of a child's day. */
const KIDS_HOURS = Array.from({ length: 24 }, (_, i) => 8 + i / 2)

const NEWS = ['News', 'Business', 'Short film']

/**
 * Only the first genre tag counts, so a programme tagged Sport and then News passes as Sport.
 * Without a tag the result matches none of the genre lists.
 */
const genreOf = (asset: WireAsset) => firstTag(asset, 'Genre') ?? ''

/** Drops repeats: programmes with the same title and episode name. */
const firstOfEach = (programmes: WireAsset[]) => [
  ...new Map(programmes.map(({ id, name, metas }) => [`${name} ${metas.EpisodeName?.value ?? ''}`, id])).values(),
]
