import { clockTime, dayNumber } from './calendar'
import { CHANNELS } from './channels'
import { FILMS } from './films'
import { hash, type Random, seededRandom } from './random'
import { type ChannelPlan, DAYPARTS, type Daypart, type Film, type Series, type Show } from './readTable'
import { SERIES } from './series'

/** The content of a slot, before it is turned into a programme asset. */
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

/** Minutes after midnight at which every channel starts a programme. */
const EVENING = 1200

const daypartAt = (minute: number): Daypart => DAYPARTS.findLast(daypart => minute >= BEGINNINGS[daypart]) ?? 'b'

/** A title that a channel may show in a daypart. */
interface Choice {
  title: string
  minutes: number
  /** Picks the episode for a day. `back` counts today's earlier airings of the title; each gets another episode. */
  play(edition: number, back: number): Broadcast
}

/** One broadcasting day. The same channel and day always give the same schedule. */
export const planDay = (plan: ChannelPlan, day: Date): Slot[] => {
  const number = dayNumber(day)
  const weekday = day.getDay()
  // The business channel is off the air on Sundays.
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
    // Evening episodes are repeated at night and on the next day.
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
      // Off the air until the next daypart or the next show with a fixed start.
      minute = Math.min(until, ...Object.values(BEGINNINGS).filter(begin => begin > minute))
      continue
    }
    const next = choose(choices, until - minute, played, slots.at(-1), turn++)
    if (next) add(next)
    else minute = fillRest(slots, day, minute, until, random)
    // Regional channels get random gaps in their guide.
    if (plan.genre === 'Regional' && random.chance(0.22) && until - minute > 30) minute += random.pick([5, 10, 15, 25])
  }
  return dropMissingHour(slots)
}

/** Drops the slots of the hour that is skipped when the clocks go forward. */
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

/** Prefers the title aired least today; no title runs twice in a row unless the channel has nothing else. */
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

/** Fillers for the minutes before a fixed start. */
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

/** Fills the time up to a fixed start, by extending the last programme or adding fillers. */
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

/** Per channel and daypart: the daily titles, and the films, of which a few are chosen each day. */
interface TitlePool {
  daily: Choice[]
  films: Choice[]
}

const titlePools = new Map<string, TitlePool>()

const choicesFor = (plan: ChannelPlan, daypart: Daypart, number: number): Choice[] => {
  const key = `${plan.number}${daypart}`
  let pool = titlePools.get(key)
  if (!pool) {
    pool = buildTitlePool(plan, daypart)
    titlePools.set(key, pool)
  }
  const { daily, films } = pool
  // A pure film channel needs a few to choose from.
  const count = Math.min(films.length, plan.genre === 'Movies' ? 6 : 2)
  return [...daily, ...Array.from({ length: count }, (_, i) => films[(number * 5 + i) % films.length] as Choice)]
}

const buildTitlePool = (plan: ChannelPlan, daypart: Daypart): TitlePool => {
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

/** Films rated 16 air from prime time on, higher ratings only at night. */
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
