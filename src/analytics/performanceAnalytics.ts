/*
 * Measures the time between a start and a stop signal of the same type and sends it in seconds.
 * `init` chooses the types to measure and `emitEvent` ignores the others, so signals before `init`
 * are lost. The start times are shared by the whole module, one for each type.
 */
import { ONE_SECOND_MILLISECONDS } from '@/localization/time'
import { isAnalyticsEventAllowed } from './checkIsAnalyticsEventEnabled'
import { collectPlayerPlaybackBaseData } from './collectPlayerPlaybackBaseData'
import { sendAnalyticsByType } from './sendAnalyticsByType'

const METRICS = {
  appStart: 'App Start',
  epgReady: 'EPG Ready',
  homePageReady: 'Home page Ready',
  loginSuccesses: 'Login Success',
  playbackResume: 'Playback resume',
  playbackStart: 'Playback Start',
  purchase: 'Purchase',
  spinner: 'Spinner',
}

export type TimingType = keyof typeof METRICS

/**
 * Only these types can be subscribed, so signals of the other metrics have no effect.
 */
const TIMED_TYPES = ['homePageReady', 'playbackStart', 'playbackResume'] as const

const subscribedTypes = new Set<TimingType>()
const startTimesMs = new Map<TimingType, number>()

/**
 * Read when the timing stops, so it describes the content that is current then.
 */
const getPlaybackParameters = () => {
  const { mediaId, mediaType } = collectPlayerPlaybackBaseData()
  return { param1: String(mediaId), param2: mediaType }
}

const stopTiming = (type: TimingType) => {
  const startMs = startTimesMs.get(type)
  if (startMs === undefined) return
  // Removed before sending, so a second stop finds no start and one start gives at most one
  // report.
  startTimesMs.delete(type)
  // 1500 ms are sent as 1.5.
  const timing = { value: (Date.now() - startMs) / ONE_SECOND_MILLISECONDS, metric: METRICS[type] }
  sendAnalyticsByType({
    type: 'PERFORMANCE',
    data: type === 'homePageReady' ? timing : { ...timing, ...getPlaybackParameters() },
  })
}

/** Reports how long the viewer waits. */
export const performanceAnalytics = {
  /** Measures the timings that are switched on now, until the returned function is called. */
  init(): () => void {
    for (const type of TIMED_TYPES) if (isAnalyticsEventAllowed(type)) subscribedTypes.add(type)
    // Running start times stay in the map; `resetAllEvents` drops those.
    return () => subscribedTypes.clear()
  },

  emitEvent({ type, stage }: { type: TimingType; stage: 'start' | 'stop' }): void {
    if (!subscribedTypes.has(type)) return
    // A repeated start replaces the earlier one, so the wait counts from the latest.
    if (stage === 'start') startTimesMs.set(type, Date.now())
    else stopTiming(type)
  },

  resetAllEvents: (): void => startTimesMs.clear(),
}
