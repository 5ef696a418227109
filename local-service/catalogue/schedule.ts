import { clockTime, dayNumber } from './calendar'
import { CHANNELS } from './channels'
import { FILMS } from './films'
import { hash, type Random, seededRandom } from './random'
import { type ChannelPlan, DAYPARTS, type Daypart, type Film, type Series, type Show } from './readTable'
import { SERIES } from './series'

/** What runs, before it becomes an asset. */
export type Broadcast =
  | { kind: 'show'; show: Show; edition: number }
  | { kind: 'film'; film: Film }
  | { kind: 'episode'; series: Series; season: number; episode: number }

export interface Slot {
  /** Seconds since the epoch. */
  start: number
  end: number
  broadcast: Broadcast
}

/** Minutes after midnight at which each daypart begins; a broadcasting day goes from five to five. */
const BEGINNINGS: Record<Daypart, number> = { b: 300, m: 540, d: 720, e: 1050, p: 1200, n: 1380 }
const DAY_BEGINS = 300
const DAY_ENDS = 1740

/** The evening begins on time on every channel. */
const EVENING = 1200

const daypartAt = (minute: number): Daypart => DAYPARTS.findLast(daypart => minute >= BEGINNINGS[daypart]) ?? 'b'

/** A title that a channel may show in a daypart. */
interface Choice {
  title: string
  minutes: number
  /** The part for a day: `back` counts how often the title was on today already, and brings an older part each time. */
  play(edition: number, back: number): Broadcast
}

/** One broadcasting day. The same channel and day always give the same schedule. */
export const planDay = (plan: ChannelPlan, day: Date): Slot[] => {
  const number = dayNumber(day)
  const weekday = day.getDay()
  // Business has nothing to say on Sundays, and its channel goes dark.
  if (plan.genre === 'Business' && weekday === 0) return []
  const random = seededRandom(`${plan.name}-${number}`)
  const fixed = fixedShows(plan, weekday)
  const slots: Slot[] = []
  const played = new Map<string, number>()
  // Weekdays follow one pattern, so that viewers find their programme at its time.
  let turn = hash(`${plan.name}-${weekday === 0 || weekday === 6 ? weekday : 'week'}`) % 1000
  let minute = DAY_BEGINS

  const add = (choice: Choice, minutes = choice.minutes) => {
    const times = played.get(choice.title) ?? 0
    // What ran in the evening comes again at night and on the next day.
    const edition = minute < BEGINNINGS.e ? number - 1 : number
    const [start, end] = [clockTime(day, minute), clockTime(day, minute + minutes)]
    slots.push({ start, end, broadcast: choice.play(edition, times) })
    played.set(choice.title, times + 1)
    minute += minutes
  }

  while (minute < DAY_ENDS) {
    const now = fixed.find(({ start }) => start === minute)
    if (now) {
      add(now.choice)
      continue
    }
    const until = Math.min(
      ...fixed.map(({ start }) => start).filter(start => start > minute),
      minute < EVENING ? EVENING : DAY_ENDS,
    )
    const choices = choicesFor(plan, daypartAt(minute), number)
    if (!choices.length) {
      // Off the air until the next daypart or the next show with a time of its own.
      minute = Math.min(until, ...Object.values(BEGINNINGS).filter(begin => begin > minute))
      continue
    }
    const next = choose(choices, until - minute, played, slots.at(-1), turn++)
    if (next) add(next)
    else minute = fillRest(slots, day, minute, until, random)
    // Small stations don't always know what comes between two programmes.
    if (plan.genre === 'Regional' && random.chance(0.22) && until - minute > 30) minute += random.pick([5, 10, 15, 25])
  }
  return dropMissingHour(slots)
}

/** In the night when the clocks go forward, what was planned for the missing hour makes way for what comes after. */
const dropMissingHour = (slots: Slot[]) => {
  const kept: Slot[] = []
  for (const slot of slots) {
    while ((kept.at(-1)?.start ?? 0) >= slot.start) kept.pop()
    const last = kept.at(-1)
    if (last && last.end > slot.start) last.end = slot.start
    kept.push(slot)
  }
  return kept
}

const fixedShows = (plan: ChannelPlan, weekday: number) =>
  plan.shows
    .filter(show => show.weekday === undefined || show.weekday === weekday)
    .flatMap(show => show.starts.map(start => ({ start, choice: toChoice(show) })))

const titleOf = (broadcast: Broadcast) =>
  broadcast.kind === 'show'
    ? broadcast.show.title
    : broadcast.kind === 'film'
      ? broadcast.film.title
      : broadcast.series.title

/** What was seen least today comes first; nothing runs twice in a row unless the channel has nothing else. */
const choose = (choices: Choice[], left: number, played: Map<string, number>, last: Slot | undefined, turn: number) => {
  const lastTitle = last && titleOf(last.broadcast)
  let best: Choice | undefined
  let bestCount = Number.POSITIVE_INFINITY
  for (let i = 0; i < choices.length; i++) {
    const choice = choices[(turn + i) % choices.length] as Choice
    const count = (played.get(choice.title) ?? 0) + (choice.title === lastTitle ? 100 : 0)
    if (choice.minutes > left || count >= bestCount) continue
    best = choice
    bestCount = count
  }
  return best
}

/** What closes the minutes before a fixed start. */
export const SHORTS: Show[] = (
  [
    ['Five Quiet Minutes', 'A harbour, a meadow or a mountain, and nobody speaks.', 'forest', 'fog'],
    ['Postcard', 'A short greeting from somewhere else.', 'sea', 'spring'],
    ['Short Cut', 'A small film by a new director.', 'umbrellas', 'dusk'],
    ['Three Songs', 'One voice, one guitar, one take.', 'stage', 'gold'],
    ['Word of the Day', 'Where it comes from, and where it went.', 'board', 'ochre'],
    ['Night Walk', 'Through the sleeping city with a lamp and a microphone.', 'street', 'night'],
  ] as const
).map(([title, synopsis, scene, light]) => ({
  title,
  synopsis,
  dayparts: [],
  starts: [],
  minutes: 0,
  genre: 'Short film',
  picture: { scene, light },
  age: 0,
  episodes: [],
}))

/** Closes the time before a fixed start: the last programme runs a little longer, or something short comes in. */
const fillRest = (slots: Slot[], day: Date, from: number, until: number, random: Random) => {
  const last = slots.at(-1)
  if (last && last.end === clockTime(day, from) && until - from <= 10) last.end = clockTime(day, until)
  else {
    const first = random.whole(0, SHORTS.length - 1)
    for (let minute = from; minute < until; minute += 30) {
      const end = Math.min(until, minute + 30)
      const show = SHORTS[(first + (minute - from) / 30) % SHORTS.length] as Show
      const broadcast = { kind: 'show', show, edition: 0 } as const
      slots.push({ start: clockTime(day, minute), end: clockTime(day, end), broadcast })
    }
  }
  return until
}

/** Per channel and daypart: what is there every day, and the films, of which a few are chosen each day. */
interface Shelf {
  daily: Choice[]
  films: Choice[]
}

const shelves = new Map<string, Shelf>()

const choicesFor = (plan: ChannelPlan, daypart: Daypart, number: number): Choice[] => {
  const key = `${plan.number}${daypart}`
  let shelf = shelves.get(key)
  if (!shelf) {
    shelf = stock(plan, daypart)
    shelves.set(key, shelf)
  }
  const { daily, films } = shelf
  // A pure film channel needs a few to choose from.
  const count = Math.min(films.length, plan.genre === 'Movies' ? 6 : 2)
  return [...daily, ...Array.from({ length: count }, (_, i) => films[(number * 5 + i) % films.length] as Choice)]
}

const stock = (plan: ChannelPlan, daypart: Daypart): Shelf => {
  const inDaypart = ({ dayparts }: { dayparts: Daypart[] }) => dayparts.includes(daypart)
  const slots = plan.slots.filter(inDaypart)
  const borrowed = CHANNELS.filter(({ number }) => slots.some(({ from }) => from?.includes(number)))
  const shows = [
    ...plan.shows.filter(inDaypart),
    ...borrowed.flatMap(({ shows }) => shows.filter(({ starts, episodes }) => !starts.length && episodes.length)),
  ]
  const series = SERIES.filter(({ title }) => slots.some(({ series }) => series?.includes(title)))
  const genres = slots.flatMap(({ films }) => films ?? [])
  return {
    daily: [...shows.map(toChoice), ...series.map(toSeriesChoice)],
    films: genres.length ? filmsFor(plan, genres, daypart).map(toFilmChoice) : [],
  }
}

const toChoice = (show: Show): Choice => ({
  title: show.title,
  minutes: show.minutes,
  play: (edition, back) => ({ kind: 'show', show, edition: edition - back * 5 }),
})

const toFive = (minutes: number) => Math.ceil(minutes / 5) * 5

const toSeriesChoice = (series: Series): Choice => {
  const parts = series.seasons.flatMap((season, s) => season.map((_, e) => ({ season: s + 1, episode: e + 1 })))
  return {
    title: series.title,
    minutes: toFive(series.minutes),
    play: (edition, back) => ({
      kind: 'episode',
      series,
      ...(parts[(edition + back) % parts.length] ?? { season: 1, episode: 1 }),
    }),
  }
}

const toFilmChoice = (film: Film): Choice => ({
  title: film.title,
  minutes: toFive(film.minutes + 4),
  play: () => ({ kind: 'film', film }),
})

/** What is not for children runs when they sleep. */
const isTimeFor = (age: number, daypart: Daypart) => age < 16 || daypart === 'n' || (age === 16 && daypart === 'p')

const filmsFor = (plan: ChannelPlan, genres: string[], daypart: Daypart): Film[] => {
  const isAdult = plan.genre === 'Adult'
  return FILMS.filter(
    film =>
      film.picture &&
      (film.access === 'adult') === isAdult &&
      (isAdult || (film.genres.some(genre => genres.includes(genre)) && isTimeFor(film.age, daypart))),
  ).sort((a, b) => hash(`${plan.name} ${a.title}`) - hash(`${plan.name} ${b.title}`))
}
