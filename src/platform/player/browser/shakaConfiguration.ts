import { type DrmSettings, type EngineMedia, INITIAL_BANDWIDTH, type KeySystem } from '../PlayerEngine'

const KEY_SYSTEM_IDS: Record<KeySystem, string> = {
  widevine: 'com.widevine.alpha',
  playready: 'com.microsoft.playready',
  fairplay: 'com.apple.fps',
  clearkey: 'org.w3.clearkey',
}

/** A week in segments of two seconds. Shaka's default of 1000 cuts off the beginning of whatever is still growing. */
const MAX_SEGMENTS = 302_400

/** A smaller download is over too soon to show that a network is slow: a busy page delays it just as much. */
export const MIN_SAMPLE_BYTES = 64_000

export const SHAKA_CONFIGURATION = {
  // The browser's own guess is often too low for a good first picture.
  abr: { useNetworkInformation: false, defaultBandwidthEstimate: INITIAL_BANDWIDTH },
  // A long download is measured part by part.
  networking: { minBytesForProgressEvents: MIN_SAMPLE_BYTES },
  manifest: { dash: { initialSegmentLimit: MAX_SEGMENTS } },
  streaming: { ignoreTextStreamFailures: true },
}

/**
 * How often Shaka looks for the next segment. With its default of 1 s, a start at the very end of a segment stands still
 * for that long; once the picture runs, looking more often only takes time from the keys.
 */
export const UPDATE_INTERVAL_SECONDS = { waiting: 0.1, running: 1 }

/** Undefined stays undefined, which gives Shaka's default. */
export const msToSeconds = (ms: number | undefined): number | undefined => (ms === undefined ? undefined : ms / 1000)

const toPreferences = (languages: string[]) => languages.map(language => ({ language }))

const toLicenseServers = (drm: DrmSettings[]): Record<string, string> =>
  Object.fromEntries(drm.map(({ keySystem, licenseUrl }) => [KEY_SYSTEM_IDS[keySystem], licenseUrl]))

export const toStreamConfiguration = ({ drm, audioLanguages, textLanguages, buffers, live }: EngineMedia) => ({
  drm: { servers: toLicenseServers(drm) },
  preferredAudio: toPreferences(audioLanguages),
  preferredText: toPreferences(textLanguages),
  manifest: {
    defaultPresentationDelay: msToSeconds(live.targetOffsetMs),
    dash: { ignoreSuggestedPresentationDelay: live.targetOffsetMs !== undefined },
  },
  streaming: {
    bufferingGoal: msToSeconds(buffers.maxPlayerBufferMs),
    bufferBehind: msToSeconds(buffers.backBufferDurationMs),
    // A start or a seek runs as soon as the browser can; only a stall waits for more.
    rebufferingGoal: 0,
    updateIntervalSeconds: UPDATE_INTERVAL_SECONDS.waiting,
  },
})
