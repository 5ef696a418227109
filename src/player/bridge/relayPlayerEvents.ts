import { TPlayerEvent } from '@/platform/player/events'
import { RevudaPlayerEmitter } from './RevudaPlayerAPI'

const RELAYED_EVENTS = [
  'canPlay',
  'durationChanged',
  'stopped',
  'ended',
  'loadedMetadata',
  'play',
  'pause',
  'playing',
  'seeking',
  'seeked',
  'replay',
  'tracksAvailable',
  'textTrackChanged',
  'audioTrackChanged',
  'videoTrackChanged',
  'playbackInfo',
  'stateChanged',
  'timedMetadata',
  'sourceSelected',
  'loadedTimeRanges',
  'playheadUpdate',
  'error',
  'errorLog',
  'playbackStalled',
  'playbackRate',
  'timeUpdate',
  'bookmarkError',
  'loadMediaFailed',
  'loadMediaSuccess',
  'concurrencyError',
]

/** Passes the named events of iOS and tvOS on to the one channel, until the returned function is called. */
export const relayPlayerEvents = (): (() => void) => {
  const removers = RELAYED_EVENTS.map(type => {
    const relay = (payload?: object) => RevudaPlayerEmitter.emit(TPlayerEvent, { type, ...payload })
    RevudaPlayerEmitter.addListener(type, relay)
    return () => RevudaPlayerEmitter.removeListener(type, relay)
  })
  return () => {
    for (const remove of removers) remove()
  }
}
