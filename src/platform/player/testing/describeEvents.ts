import type { PlayerEvent } from '../events'

/** An event in one word, for comparing sequences: its type, or the new state. */
const describeEvent = (event: PlayerEvent): string => (event.type === 'stateChanged' ? event.newState : event.type)

/** The events of a load that plays, in their order. */
export const START_SEQUENCE = [
  'LOADING',
  'loadMediaSuccess',
  'tracksAvailable',
  'durationChanged',
  'canPlay',
  'play',
  'READY',
  'playing',
]

const INFORMATION = ['playbackInfoUpdated', 'loadedTimeRanges', 'drmInitialized']

/** Leaves out the events that have no fixed place in the order. */
export const describeEvents = (events: PlayerEvent[]): string[] =>
  events.filter(({ type }) => !INFORMATION.includes(type)).map(describeEvent)
