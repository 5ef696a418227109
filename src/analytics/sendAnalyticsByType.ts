/*
 * Turns a request into the matching event object and hands it to the store's analytics sender.
 * Playback requests are completed with a snapshot of the player and may be dropped on the way; the
 * others carry all their data themselves. Failures end in the log, so callers need no handling of
 * their own.
 */
import { analyticsEvents, appStore } from '@integration'
import { logger } from '@/logging/logger'
import type { AnalyticsRequest } from './AnalyticsRequest'
import { collectPlayerPlaybackBaseData } from './collectPlayerPlaybackBaseData'
import { parseAnalyticsEventError } from './parseAnalyticsEventError'

type PlaybackRequest = Extract<AnalyticsRequest, { type: 'ERROR' | 'ACTION' | 'OVERLAY' }>

/** Undefined when the event couldn't be assigned to any content. An error counts without an asset too. */
const toPlaybackEvent = (request: PlaybackRequest) => {
  const playback = collectPlayerPlaybackBaseData()
  // Stands before the error case, so even an error is dropped while a recording has no id yet.
  if (playback.mediaType === analyticsEvents.MediaType.recording && !playback.recordingId) return undefined
  if (request.type === 'ERROR')
    return new analyticsEvents.PlaybackErrorEventArgs({ errorCode: String(request.error), ...playback })
  // 0 is what the collected data holds when there is no asset to name. Errors have already
  // returned above.
  if (playback.mediaId === 0) return undefined
  if (request.type === 'ACTION')
    return new analyticsEvents.PlaybackEventArgs({ playbackAction: request.action, ...playback })
  // Language and error code stay undefined for overlay actions that don't have them.
  const { action: overlayAction, languageId, errorCode } = request
  return new analyticsEvents.PlaybackOverlayEventArgs({ overlayAction, languageId, errorCode, ...playback })
}

/**
 * Only the three playback types can give undefined; each of the others becomes an event
 * unconditionally.
 */
const toEvent = (request: AnalyticsRequest): analyticsEvents.AnalyticsEvent | undefined => {
  switch (request.type) {
    case 'ERROR':
    case 'ACTION':
    case 'OVERLAY':
      return toPlaybackEvent(request)
    case 'USER_ACTION':
      return new analyticsEvents.UserActionEventArgsBase(request.action, request.data)
    case 'DEVICE_EVENT':
      return new analyticsEvents.DeviceActionEventArgs(request.action, request.data)
    case 'HIGH_FREQUENCY_HEARTBEAT':
      return new analyticsEvents.HighFrequencyHeartBeatEventArgs(request.args)
    case 'LOW_FREQUENCY_HEARTBEAT':
      return new analyticsEvents.LowFrequencyHeartBeatEventArgs(request.args)
    case 'PERFORMANCE':
      return new analyticsEvents.PerformanceEventArgs(request.data)
  }
}

/**
 * Takes the event first and returns the callback, so that the log can show which event a failure
 * belongs to.
 */
const logFailedSend = (event: analyticsEvents.AnalyticsEvent) => (failure: unknown) => {
  // `typeof null` is 'object' too, so null passes through; the parser treats it like undefined. A
  // failure that is plain text is logged as having no data.
  const details = typeof failure === 'object' ? failure : undefined
  logger.log(parseAnalyticsEventError(details, event), { category: 'ANALYTICS' })
}

/** Checks no switch: each caller checks those that concern it. Never throws. */
export const sendAnalyticsByType = (request: AnalyticsRequest): void => {
  // Covers collecting, building and the call of `send`; a failure reported later arrives through
  // the callback instead.
  try {
    const event = toEvent(request)
    if (event) appStore.qelAnalytics.send(event, undefined, logFailedSend(event))
  } catch (error) {
    logger.error(error)
  }
}
