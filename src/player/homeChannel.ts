import { Linear, type RailItem } from '@integration'
import { canPlayUnasked } from './control/play'
import { playerStore } from './PlayerStore'

/** How long the home page plays another channel in place of one that has failed. */
const REST_MS = 600_000
/** When the streams of so many channels are dead, it is an outage of all. Others would only cost the service. */
const OUTAGE_CHANNELS = 3

interface Rest {
  id: number
  since: number
  /** As when the household's plan has ended. Otherwise the stream is dead. */
  isRefused: boolean
}

let rests: readonly Rest[] = []

const findRestingIds = (): number[] => {
  const current = rests.filter(({ since }) => performance.now() - since < REST_MS)
  const refused = current.filter(({ isRefused }) => isRefused)
  const isOutage = current.length - refused.length >= OUTAGE_CHANNELS
  return (isOutage ? refused : current).map(({ id }) => id)
}

/** What the home page plays by itself: the rail's first channel that needs no PIN and hasn't just failed. */
export const findHomeChannel = (items: readonly RailItem[] = []): Linear | undefined => {
  const channels = items.filter((item): item is Linear => item instanceof Linear && canPlayUnasked(item))
  const restingIds = findRestingIds()
  return channels.find(({ id }) => !restingIds.includes(id)) ?? channels[0]
}

/** What plays is what the home page would play by itself. */
export const isHomeChannel = (items: readonly RailItem[] | undefined): boolean =>
  findHomeChannel(items)?.id === playerStore.asset?.id

export const restChannel = (id: number, isRefused: boolean): void => {
  rests = [...rests.filter(rest => rest.id !== id), { id, since: performance.now(), isRefused }]
}

export const endRests = (): void => {
  rests = []
}
