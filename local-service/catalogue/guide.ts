/*
 * Builds each channel's programme list as wire assets on first request and keeps it for the life
 * of the Guide. The path runs from the channel's plan to slots for the days around `today`, then
 * through multiview events laid over those slots, to one asset per slot. A lookup by programme id
 * works backwards: it decodes the channel from the id and builds that channel's list first. Ids
 * depend on a channel's position in the array given to Guide, so reordering that array changes
 * them.
 */
import type { WireAsset } from '../wire'
import { clockTime, startOfDay } from './calendar'
import { CHANNELS } from './channels'
import { describeBroadcast } from './describeBroadcast'
import { MEDIA_TYPES } from './mediaTypes'
import type { ChannelPlan, Show } from './readTable'
import { type Broadcast, planDay, type Slot } from './schedule'
import { toMetas, toTags } from './wireValues'

const DAYS_EACH_WAY = 7

/** A multiview channel shows the big events of another channel from several camera angles at once. */
export interface Multiview {
  /**
   * Has to be the number of a channel in CHANNELS, because its plan is looked up there to find the
   * events.
   */
  source: number
  /**
   * Title of the show in the multiview's own plan that stands in for the source's events.
   */
  event: string
  /**
   * An index from 1 up is the `angle` of a hidden channel, so reordering the names attaches them
   * to other streams.
   */
  angles: string[]
}

/**
 * Keyed by the number of the multiview channel, which its hidden angle channels share.
 */
export const MULTIVIEWS = new Map<number, Multiview>([
  [
    32,
    { source: 30, event: 'Matchday Multiview', angles: ['Main picture', 'Behind the goal', 'Benches', 'From above'] },
  ],
  [62, { source: 60, event: 'Four Stages Live', angles: ['Main stage', 'The tent', 'The hill', 'The quay'] }],
])

/** A mosaic's stream has one sound track per tile, told apart by language. */
export const TILE_LANGUAGES = ['en', 'de', 'fr', 'es'] as const

/**
 * Compared as exact titles with the shows of a source channel; its other shows get no multiview.
 */
const EVENTS = ['League Football', 'Match of the Evening', 'Loud Live']

/** Programme ids encode the channel and the start minute, so they stay the same after a restart. */
const ID_PLACES = 10_000_000
const FIRST_ID = 100
/**
 * Counting minutes from 2020 keeps that part of the id below ID_PLACES for about 19 years; a
 * larger count would run into the channel part.
 */
const MINUTES_BEFORE = Date.UTC(2020, 0, 1) / 60_000

/**
 * `start` is in seconds. Place 3 at midnight UTC on 2 January 2020 gives 103 * 10,000,000 + 1440 =
 * 1030001440.
 */
const idOf = (place: number, start: number) => (FIRST_ID + place) * ID_PLACES + Math.floor(start / 60) - MINUTES_BEFORE
const externalIdOf = (id: number) => `epg-${id}`

export interface GuideChannel {
  asset: WireAsset
  plan: ChannelPlan
  /** Set on the hidden channels that carry one angle of a multiview. */
  angle?: number
}

/** Two weeks of programmes around a day, built per channel on first use. */
export class Guide {
  private readonly lists = new Map<number, WireAsset[]>()
  /**
   * Filled by `programmes`, one channel at a time, so a channel's list has to exist before its ids
   * can be found here.
   */
  private readonly ids = new Map<number, WireAsset>()
  private readonly places: Map<number, number>

  constructor(
    private readonly channels: GuideChannel[],
    private readonly today: Date,
  ) {
    this.places = new Map(channels.map(({ asset }, place) => [asset.id, place]))
  }

  programmes = (channelAssetId: number): WireAsset[] => {
    const known = this.lists.get(channelAssetId)
    // An empty list is truthy, so a channel without programmes is not planned again either.
    if (known) return known
    const place = this.places.get(channelAssetId)
    const channel = place === undefined ? undefined : this.channels[place]
    // Place 0 is a valid channel, hence the comparison with undefined.
    if (place === undefined || !channel) return []
    const list = this.slotsOf(channel).map(slot => this.toProgramme(slot, channel, place))
    for (const programme of list) this.ids.set(programme.id, programme)
    this.lists.set(channelAssetId, list)
    return list
  }

  programme = (id: number): WireAsset | undefined => {
    // Undoes `idOf`: 1030001440 gives 103, less 100 is place 3. An id outside the line-up finds no
    // channel and ends as undefined.
    const channel = this.channels[Math.floor(id / ID_PLACES) - FIRST_ID]
    if (channel) this.programmes(channel.asset.id)
    return this.ids.get(id)
  }

  private slotsOf({ plan, angle }: GuideChannel): Slot[] {
    const multiview = MULTIVIEWS.get(plan.number)
    // Sixteen days, from eight before today to seven after: the extra first day supplies slots
    // that run past midnight into the window.
    const days = Array.from({ length: DAYS_EACH_WAY * 2 + 2 }, (_, i) => startOfDay(this.today, i - DAYS_EACH_WAY - 1))
    const own = days.flatMap(day => planDay(plan, day))
    const all = multiview
      ? withEvents(
          own,
          days.flatMap(day => eventsOf(multiview, plan, day)),
          angle,
        )
      : own
    const [from, to] = [-DAYS_EACH_WAY, DAYS_EACH_WAY + 1].map(days => clockTime(startOfDay(this.today, days), 0))
    // Keeps slots that overlap the window, even partly; one that ends exactly at `from` or starts
    // exactly at `to` is left out.
    return all.filter(({ start, end }) => end > (from as number) && start < (to as number))
  }

  private toProgramme({ start, end, broadcast }: Slot, { asset, plan, angle }: GuideChannel, place: number): WireAsset {
    const { name, text, images, metas, tags } = describeBroadcast(broadcast)
    const id = idOf(place, start)
    const { catchUp, startOver, recording, trickPlay } = plan.rights
    const mosaic = this.mosaicOf(broadcast, plan, angle, start)
    return {
      objectType: 'RevudaProgramAsset',
      id,
      type: MEDIA_TYPES.Program,
      name,
      description: text,
      images,
      mediaFiles: asset.mediaFiles,
      metas: mosaic ? { ...metas, ...mosaic.metas } : metas,
      tags: mosaic ? { ...tags, ...mosaic.tags } : tags,
      startDate: start,
      endDate: end,
      createDate: asset.createDate,
      updateDate: asset.updateDate,
      externalId: externalIdOf(id),
      epgId: String(id),
      linearAssetId: asset.id,
      enableCatchUp: catchUp,
      enableStartOver: startOver,
      enableCdvr: recording,
      enableTrickPlay: trickPlay,
    }
  }

  /** The metas and tags that link an event on its source channel, its multiview and the hidden angle channels. */
  private mosaicOf(broadcast: Broadcast, plan: ChannelPlan, angle: number | undefined, start: number) {
    if (broadcast.kind !== 'show') return undefined
    const { title } = broadcast.show
    const entry = [...MULTIVIEWS].find(([number, { source, event }]) =>
      plan.number === number ? title === event : plan.number === source && EVENTS.includes(title),
    )
    if (!entry) return undefined
    const [number, { source, angles }] = entry
    const placeOf = (wanted: number, wantedAngle?: number) =>
      this.channels.findIndex(({ plan, angle }) => plan.number === wanted && angle === wantedAngle)
    // `eventsOf` copies the source's times, so an event has the same start on all its channels and
    // this `start` yields their ids too.
    const programmeOn = (wanted: number, wantedAngle?: number) =>
      externalIdOf(idOf(placeOf(wanted, wantedAngle), start))
    const metas = toMetas({ IsMosaicEvent: '1' })
    if (plan.number === source)
      return { metas, tags: toTags({ MosaicInfo: ['video', `MosaicProgramExternalId=${programmeOn(number)}`] }) }
    const links = `MosaicProgramExternalId=${programmeOn(number)},SourceProgramExternalId=${programmeOn(source)}`
    if (angle !== undefined) return { metas, tags: toTags({ MosaicInfo: ['hidden', links] }) }
    const streams = angles.map((name, i) => {
      // The first angle is the source channel; the others have hidden channels.
      const [wanted, wantedAngle] = i === 0 ? [source] : [number, i]
      const channel = this.channels[placeOf(wanted as number, wantedAngle)]?.asset.externalId
      // On channel 32, index 2 gives Order=3, Title=Benches and AudioLang=fr; each angle needs a
      // language at its index.
      return `Order=${i + 1},Title=${name},AudioLang=${TILE_LANGUAGES[i]},ChannelExternalId=${channel},ProgramExternalID=${programmeOn(wanted as number, wantedAngle)}`
    })
    return {
      metas,
      tags: toTags({
        MosaicInfo: ['mosaic', `SourceProgramExternalId=${programmeOn(source)}`],
        MosaicChannelsInfo: streams,
      }),
    }
  }
}

const planOf = (number: number) => CHANNELS.find(plan => plan.number === number) as ChannelPlan

/**
 * Plans the source channel for the same day and keeps only the times of its events; the show comes
 * from the multiview's plan, which has to list one titled `event`.
 */
const eventsOf = ({ source, event }: Multiview, plan: ChannelPlan, day: Date): Slot[] => {
  const show = plan.shows.find(({ title }) => title === event) as Show
  return planDay(planOf(source), day)
    .filter(({ broadcast }) => broadcast.kind === 'show' && EVENTS.includes(broadcast.show.title))
    .map(({ start, end }) => ({ start, end, broadcast: { kind: 'show', show, edition: 0 } }))
}

/** Cuts regular slots where an event overlaps them; a hidden channel is on the air only while one runs. */
const withEvents = (own: Slot[], events: Slot[], angle: number | undefined): Slot[] => {
  if (angle !== undefined) return events
  const isEvent = ({ broadcast }: Slot) =>
    broadcast.kind === 'show' && [...MULTIVIEWS.values()].some(({ event }) => event === broadcast.show.title)
  const kept = own
    .filter(slot => !isEvent(slot))
    .flatMap(slot => {
      // The loop moves `start` past each event in turn, so it relies on events in order of time.
      const inTheWay = events.filter(({ start, end }) => start < slot.end && end > slot.start)
      let { start } = slot
      const pieces: Slot[] = []
      for (const event of inTheWay) {
        // Pieces under 900 seconds, a quarter of an hour, are dropped.
        if (event.start - start >= 900) pieces.push({ ...slot, start, end: event.start })
        start = event.end
      }
      if (slot.end - start >= 900) pieces.push({ ...slot, start })
      // A slot yields one programme at most: 18:00 to 22:00 around an event from 19:00 to 21:00
      // keeps 18:00 to 19:00, and the last hour stays empty.
      return pieces.slice(0, 1)
    })
  return [...kept, ...events].sort((a, b) => a.start - b.start)
}
