import { appStore, LanguageKeyEnum } from '@integration'
import { getCurrentEnvironmentParams } from '@/environment/environment'
import { getLanguagesList } from '@/localization/i18n'
import type { SetupOptions, TrackSelection } from '@/platform/player/commands'
import { getSavedMaxBitrate } from './options/bitrateCap'
import { getBroadpeakConfig } from './options/getBroadpeakConfig'
import { getOttAnalyticsConfig } from './options/getOttAnalyticsConfig'
import { getYouboraConfig } from './options/youbora'

export const loadControlBuffersDefault = {
  minPlayerBufferMs: 50_000,
  maxPlayerBufferMs: 50_000,
  minBufferAfterInteractionMs: 2500,
  minBufferAfterReBufferMs: 5000,
  backBufferDurationMs: 0,
  retainBackBufferFromKeyframe: false,
  allowedVideoJoiningTimeMs: 5000,
  targetBufferBytes: -1,
  prioritizeTimeOverSizeThresholds: false,
}

export const multicastSettingsDefault = {
  maxPacketSize: 3000,
  socketTimeoutMillis: 10_000,
  extractorMode: 'MODE_MULTI_PMT',
}

const LOW_LATENCY_DEFAULT = { maxPlaybackSpeed: 1, minPlaybackSpeed: 1, targetOffsetMs: 10_000 }

/** The service, the streaming host and the DRM server. The operator's list replaces them position by position. */
const WARMUP_URLS = [
  'https://api.lumo.example/crossdomain.xml',
  'https://streams.lumo.example/crossdomain.xml',
  'https://drm.lumo.example/version',
]

export const readTrackSelection = (): TrackSelection => ({
  audioLanguage: getLanguagesList(LanguageKeyEnum.audio)[0]?.code,
  textLanguage: getLanguagesList(LanguageKeyEnum.subtitle)[0]?.code,
  audioMode: 'SELECTION',
  textMode: 'SELECTION',
})

/** The values of this moment: later changes reach the player with a load, a new cap or a track change. */
export const buildPlayerOptions = (): SetupOptions => {
  const { lowLatencyConfig, warmupUrls = [] } = appStore.dms?.playerSettings ?? {}
  return {
    autoplay: true,
    preload: true,
    zs: appStore.loginStore.zs,
    serverUrl: getCurrentEnvironmentParams().endpoint,
    plugins: { youbora: getYouboraConfig(), ottAnalytics: getOttAnalyticsConfig(), broadpeak: getBroadpeakConfig() },
    trackSelection: readTrackSelection(),
    lowLatencyConfig: { ...LOW_LATENCY_DEFAULT, ...lowLatencyConfig },
    warmupUrls: [...warmupUrls, ...WARMUP_URLS.slice(warmupUrls.length)],
    loadControlBuffers: loadControlBuffersDefault,
    abrSettings: { maxVideoBitrate: getSavedMaxBitrate() },
    multicastSettings: multicastSettingsDefault,
  }
}
