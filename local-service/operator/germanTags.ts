import { getOrAdd } from '../getOrAdd'
import type { WireAsset, WireObject } from '../wire'

const GENRES = {
  Crime: 'Krimi',
  Romance: 'Liebesfilm',
  Comedy: 'Komödie',
  History: 'Geschichte',
  'Science Fiction': 'Science-Fiction',
  Family: 'Familie',
  Documentary: 'Dokumentation',
  Music: 'Musik',
  Adventure: 'Abenteuer',
  Food: 'Kochen',
  General: 'Allgemeines',
  Culture: 'Kultur',
  Entertainment: 'Unterhaltung',
  Series: 'Serien',
  News: 'Nachrichten',
  Business: 'Wirtschaft',
  Debate: 'Debatte',
  Movies: 'Filme',
  Nature: 'Natur',
  Travel: 'Reise',
  Science: 'Wissenschaft',
  Kids: 'Kinder',
  Teens: 'Jugend',
  Home: 'Wohnen',
  Slow: 'Slow-TV',
  Adult: 'Erotik',
  'Short film': 'Kurzfilm',
  Magazine: 'Magazin',
  Crafts: 'Handwerk',
  Architecture: 'Architektur',
  'Game show': 'Spielshow',
  Garden: 'Garten',
}

const COUNTRIES = {
  Norway: 'Norwegen',
  Ireland: 'Irland',
  Denmark: 'Dänemark',
  Italy: 'Italien',
  Czechia: 'Tschechien',
  Canada: 'Kanada',
  Greece: 'Griechenland',
  Poland: 'Polen',
  France: 'Frankreich',
}

const LANGUAGES = { English: 'Englisch', German: 'Deutsch', French: 'Französisch', Spanish: 'Spanisch' }

const TAGS: Partial<Record<string, Record<string, string>>> = {
  Genre: GENRES,
  Country: COUNTRIES,
  CountryOfOrigin: COUNTRIES,
  AudioLanguage: LANGUAGES,
  SubtitleLanguage: LANGUAGES,
}

const ENGLISH = new Map(
  Object.entries(TAGS).flatMap(([name, texts = {}]) =>
    Object.entries(texts).map(([english, german]) => [`${name.toLowerCase()} ${german}`, english] as const),
  ),
)

/** A query may hold a value as the service gave it in German. The field is in lower case. */
export const toEnglishTag = (field: string, value: string): string => ENGLISH.get(`${field} ${value}`) ?? value

const translateValues = (name: string, tag: WireObject): WireObject => ({
  ...tag,
  objects: (tag.objects as WireObject[]).map(item => ({
    ...item,
    value: TAGS[name]?.[String(item.value)] ?? item.value,
  })),
})

/** Broadcasts of the same programme share their tags. */
const translated = new WeakMap<WireAsset['tags'], WireAsset['tags']>()

export const translateTags = (tags: WireAsset['tags']): WireAsset['tags'] =>
  getOrAdd(translated, tags, () =>
    Object.fromEntries(
      Object.entries(tags).map(([name, tag]) => [name, TAGS[name] ? translateValues(name, tag) : tag]),
    ),
  )
