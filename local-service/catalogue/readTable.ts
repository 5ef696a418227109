/*
 * Turns hand-written text tables into typed films, series and channel plans. Lines are trimmed and
 * split at "|" into cells, which small readers convert one by one; films follow line by line,
 * while series and channels are blocks parted by blank lines. Cells are taken by position and
 * numbers and access kinds are not checked, so a missing number becomes NaN and a new column has
 * to go at the end.
 */
import type { Light } from '../pictures/palettes'

/** How a viewer gets access: for free, through a plan or an add-on, by renting, or from a partner. */
export type Access = 'free' | 'base' | 'cinema' | 'rent' | 'rent2' | 'vesper' | 'adult'

export interface Picture {
  scene: string
  light: Light
}

export interface Film {
  title: string
  year: number
  minutes: number
  genres: string[]
  /** Undefined for a title without a picture. */
  picture?: Picture
  access: Access
  age: number
  /** Geo-blocked abroad. */
  isHomeOnly: boolean
  synopsis?: string
}

export interface Episode {
  title: string
  synopsis: string
}

/**
 * The synopsis is required here because it has a fixed place, the second line of a block.
 */
export interface Series extends Film {
  synopsis: string
  seasons: Episode[][]
}

/**
 * `readDayparts` returns letters in this order, whatever their order in the table: "mb" gives b,
 * then m.
 */
export const DAYPARTS = ['b', 'm', 'd', 'e', 'p', 'n'] as const
export type Daypart = (typeof DAYPARTS)[number]

export interface Show {
  title: string
  dayparts: Daypart[]
  /** Minutes after midnight at which it always starts. */
  starts: number[]
  /** The one weekday of a weekly show, from 0 for Sunday. */
  weekday?: number
  minutes: number
  genre: string
  /** Undefined for a show without a picture. */
  picture?: Picture
  age: number
  synopsis: string
  episodes: string[]
}

/** Dayparts that are filled from the film list, the series list or other channels. */
export interface Slot {
  dayparts: Daypart[]
  films?: string[]
  series?: string[]
  /** Numbers of channels whose shows are repeated here. */
  from?: number[]
}

export interface ChannelPlan {
  number: number
  name: string
  genre: string
  rights: { catchUp: boolean; startOver: boolean; recording: boolean; trickPlay: boolean }
  logo: { face: string; mark: string; colours: [string, string] }
  /** For a copy of a channel: the name of the original, whose logo it uses. */
  logoOf?: string
  synopsis: string
  age: number
  shows: Show[]
  slots: Slot[]
}

/**
 * Empty cells are kept, since a cell's position tells its meaning.
 */
const cells = (line: string) => line.split('|').map(cell => cell.trim())
/**
 * Empty items are dropped, so a missing or blank cell gives an empty list.
 */
const list = (text: string | undefined, separator = ',') =>
  (text ?? '')
    .split(separator)
    .map(item => item.trim())
    .filter(Boolean)
const linesOf = (text: string) =>
  text
    .split('\n')
    .map(line => line.trim())
    .filter(Boolean)

/**
 * Needs both words, scene and light; "none" or a single word means no picture.
 */
const readPicture = (text = ''): Picture | undefined => {
  const [scene, light] = text.split(' ')
  return scene && light && scene !== 'none' ? { scene, light: light as Light } : undefined
}

/**
 * A cell with a clock time has no dayparts; without this test the letters of a weekday would
 * count, such as the "n" in "Mon 20:15".
 */
const readDayparts = (text = '') => (text.includes(':') ? [] : DAYPARTS.filter(daypart => text.includes(daypart)))

/**
 * "20:15 22:30" gives 1215 and 1350.
 */
const readStarts = (text = '') =>
  [...text.matchAll(/(\d+):(\d+)/g)].map(([, hours, minutes]) => Number(hours) * 60 + Number(minutes))

const WEEKDAYS = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat']

const readWeekday = (text = '') => {
  const weekday = WEEKDAYS.indexOf(text.slice(0, 3))
  // Sunday is 0, so only a negative index means that no weekday was found.
  return weekday < 0 ? undefined : weekday
}

const readTitle = (line: string): Film => {
  const [title = '', year, minutes, genres, picture, access = ''] = cells(line)
  // The last cell holds up to three words: "rent 12 home" is a rental for age 12 that is limited
  // to the home country.
  const [kind, age, place] = access.split(' ')
  return {
    title,
    year: Number(year),
    minutes: Number(minutes),
    genres: list(genres),
    picture: readPicture(picture),
    access: kind as Access,
    age: Number(age),
    isHomeOnly: place === 'home',
  }
}

export const readFilms = (table: string): Film[] => {
  const films: Film[] = []
  for (const line of linesOf(table)) {
    const last = films.at(-1)
    // More than three cells make a film; a shorter line is the synopsis of the film above it, and
    // a second one replaces the first.
    if (cells(line).length > 3) films.push(readTitle(line))
    else if (last) last.synopsis = line
  }
  return films
}

export const readSeries = (table: string): Series[] =>
  table
    .trim()
    .split(/\n\s*\n/)
    .map(block => {
      const [head = '', synopsis = '', ...rest] = linesOf(block)
      const seasons: Episode[][] = []
      for (const line of rest) {
        // Only the first ": " ends the title; later ones are joined back into the synopsis, so
        // "Arrival: Day one: rain" keeps "Day one: rain".
        const [title = '', ...text] = line.split(': ')
        // Episodes belong to the latest "Season" line; any before the first such line are dropped.
        if (line === 'Season') seasons.push([])
        else seasons.at(-1)?.push({ title, synopsis: text.join(': ') })
      }
      return { ...readTitle(head), synopsis, seasons }
    })

export const readChannels = (table: string): ChannelPlan[] =>
  table
    .trim()
    .split(/\n\s*\n/)
    .map(block => {
      const [head = '', ...rest] = linesOf(block)
      // The first character of a block's head line is a marker and is cut off before the number is
      // read.
      const [number, name = '', genre = '', rights = '', logo = '', synopsis = '', minimumAge = '0'] = cells(
        head.slice(1),
      )
      const [face = 'interBold', mark = 'plain', first = '#ffffff', second = '#ffffff'] = logo.split(' ')
      const plan: ChannelPlan = {
        number: Number(number),
        name,
        genre,
        rights: {
          catchUp: rights.includes('c'),
          startOver: rights.includes('s'),
          recording: rights.includes('r'),
          trickPlay: rights.includes('t'),
        },
        logo: { face, mark, colours: [first, second] },
        synopsis,
        age: genre === 'Adult' ? 18 : Number(minimumAge),
        shows: [],
        slots: [],
      }
      for (const line of rest) {
        const [title = '', dayparts, third, showGenre = '', picture, age, text = '', episodes] = cells(line)
        // Rows starting with "+" fill dayparts from elsewhere, and their third cell is a list
        // instead of minutes. Series are parted by semicolons, so their titles may contain commas;
        // film titles may not.
        if (title === '+film') plan.slots.push({ dayparts: readDayparts(dayparts), films: list(third) })
        else if (title === '+series') plan.slots.push({ dayparts: readDayparts(dayparts), series: list(third, ';') })
        else if (title === '+from') plan.slots.push({ dayparts: readDayparts(dayparts), from: list(third).map(Number) })
        else
          plan.shows.push({
            title,
            dayparts: readDayparts(dayparts),
            starts: readStarts(dayparts),
            weekday: readWeekday(dayparts),
            minutes: Number(third),
            genre: showGenre,
            picture: readPicture(picture),
            age: Number(age),
            synopsis: text,
            episodes: list(episodes, ';'),
          })
      }
      return plan
    })
