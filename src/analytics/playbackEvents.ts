/*
 * Listens to the native player and translates its events into analytics requests. Each group of
 * requests has its own switch and its own converter, which answers undefined for events that don't
 * concern it. The listener parses the payload once, offers the event to the converters that are
 * switched on, and sends what they return; the sender then adds the playback data.
 */
import { analyticsEvents } from '@integration'
import { ONE_SECOND_MILLISECONDS } from '@/localization/time'
import { type PlayerEvent, type PlayerEventPayload, TPlayerEvent } from '@/platform/player/events'
import { nativePlayerEventJSONParser } from '@/player/bridge/nativePlayerEventJSONParser'
import { playerNative } from '@/player/bridge/playerNative'
import { PLAYER_SEEK_THRESHOLD_DEFAULT } from '@/player/constants'
import { LoadMediaErrorName, LoadMediaFailedCode } from '@/player/events/errorCodes'
import { playerStore } from '@/player/PlayerStore'
import type { AnalyticsRequest } from './AnalyticsRequest'
import { type AnalyticsSwitch, checkIsAnalyticsEventEnabled } from './checkIsAnalyticsEventEnabled'
import { sendAnalyticsByType } from './sendAnalyticsByType'

const { OverlayAction, PlaybackAction } = analyticsEvents

/** A longer jump counts as fast-forward or rewind. */
const SEEK_THRESHOLD_SECONDS = (2 * PLAYER_SEEK_THRESHOLD_DEFAULT) / ONE_SECOND_MILLISECONDS
/**
 * Shared by two converters: the error converter leaves this code out and the overlay converter
 * picks it up, so the limit isn't reported twice.
 */
const CONCURRENCY_LIMITATION = LoadMediaFailedCode.ConcurrencyLimitation

type ToRequest = (event: PlayerEvent) => AnalyticsRequest | undefined

/**
 * The threshold itself still counts as a seek. If it were 20 seconds, a jump of 20 would be a
 * seek, 21 a fast-forward and -21 a rewind.
 */
const toSeekAction = (distanceSeconds: number) => {
  if (Math.abs(distanceSeconds) <= SEEK_THRESHOLD_SECONDS) return PlaybackAction.seek
  return distanceSeconds < 0 ? PlaybackAction.rw : PlaybackAction.ff
}

// The player store still holds the first-play mark and the position from before the event.
const toActionRequest: ToRequest = event => {
  switch (event.type) {
    case 'play':
      return { type: 'ACTION', action: playerStore.isFirstPlaySent ? PlaybackAction.play : PlaybackAction.firstPlay }
    case 'pause':
      return { type: 'ACTION', action: PlaybackAction.pause }
    case 'seeking':
      // The distance is signed and in seconds: from position 100 to target 40 it is -60, a jump
      // backwards.
      return { type: 'ACTION', action: toSeekAction(event.targetPosition - playerStore.normalizedCurrentTime) }
    case 'ended':
      return { type: 'ACTION', action: PlaybackAction.finish }
    default:
      return undefined
  }
}

const toErrorRequest: ToRequest = event => {
  // An error without a code is not reported, since the code is all that the request would say.
  if (event.type === 'error' && event.errorCode) return { type: 'ERROR', error: event.errorCode }
  // The concurrency limit is reported as an overlay.
  if (event.type === 'loadMediaFailed' && event.code && event.code !== CONCURRENCY_LIMITATION)
    return { type: 'ERROR', error: event.code }
  return undefined
}

const toOverlayRequest: ToRequest = event => {
  // A track change without a language is skipped, for subtitles and for audio alike.
  if (event.type === 'textTrackChanged' && event.language)
    return { type: 'OVERLAY', action: OverlayAction.subtitleChange, languageId: event.language }
  if (event.type === 'audioTrackChanged' && event.language)
    return { type: 'OVERLAY', action: OverlayAction.audioChange, languageId: event.language }
  // Needs no figure here: the bitrate is part of the playback data that is added on sending.
  if (event.type === 'videoTrackChanged') return { type: 'OVERLAY', action: OverlayAction.videoBitrateChange }
  // The name has to match as well. The same code under another name gives neither an overlay nor
  // an error.
  if (
    event.type === 'loadMediaFailed' &&
    event.code === CONCURRENCY_LIMITATION &&
    event.name === LoadMediaErrorName.OTTError
  )
    return { type: 'OVERLAY', action: OverlayAction.reachedConcurrencyHhLimit, errorCode: CONCURRENCY_LIMITATION }
  return undefined
}

/**
 * The converters claim different events, so one player event leads to at most one request whatever
 * the order here. A new converter should keep to that, or the event is reported twice.
 */
const CONVERTERS: [AnalyticsSwitch, ToRequest][] = [
  ['allowDevicePlaybackErrorEvent', toErrorRequest],
  ['allowDevicePlaybackActionEvent', toActionRequest],
  ['allowDevicePlaybackOverlayEvent', toOverlayRequest],
]

export const playbackEvents = {
  /** Reports the player's events, as far as their switches are on now, until the returned function is called. */
  init(): () => void {
    // Switches are read once, here; a later change counts only after another `init`. The feature
    // flag is not asked.
    const converters = CONVERTERS.filter(([name]) => checkIsAnalyticsEventEnabled(name))
    const listener = (payload: PlayerEventPayload) => {
      // The parser may give no event, in which case the loop below sends nothing.
      const event = nativePlayerEventJSONParser(payload)
      for (const [, toRequest] of converters) {
        // Converted at once within the listener, because the converters compare the event with the
        // store's present state; a delay would let that state move on.
        const request = event && toRequest(event)
        if (request) sendAnalyticsByType(request)
      }
    }
    if (converters.length > 0) playerNative.eventEmitter.addListener(TPlayerEvent, listener)
    // Removal needs the same function object that was added, so each `init` call stops only its
    // own listener.
    return () => playerNative.eventEmitter.removeListener(TPlayerEvent, listener)
  },
}
