import { generateKeyPair } from 'node:crypto'
import { promisify } from 'node:util'
import { COLLECTIONS } from '../catalogue/collections'
import { FILES_FORMAT, MEDIA_TYPES } from '../catalogue/mediaTypes'
import { TUTORIAL_ID } from '../catalogue/tutorial'
import { ADULT_ADD_ON, COMPLETE_PLAN } from '../commerce/products'
import type { Screen } from './Category'
import { ROOT_IDS } from './categoryTree'
import { COLOURS } from './design'

export const DEVICE_FAMILIES: Record<Screen, number> = { television: 1, handheld: 2 }

/** The application name tells the kind of device. */
export const screenOf = (applicationName = ''): Screen =>
  applicationName.endsWith('.mobile') ? 'handheld' : 'television'

let signingKey: Promise<string> | undefined

/** The private key that signs operator sign-ins. Generated for each run and never stored. */
export const getSigningKey = () => {
  signingKey ??= promisify(generateKeyPair)('rsa', {
    modulusLength: 2048,
    publicKeyEncoding: { type: 'spki', format: 'pem' },
    privateKeyEncoding: { type: 'pkcs8', format: 'pem' },
  }).then(({ privateKey }) => privateKey)
  return signingKey
}

const MINUTE_MS = 60_000

/** How a box builds its silent-login PIN. */
export const SILENT_LOGIN = {
  LoginTypeID: 'LUMO',
  PINType: ['MAC'],
  MACType: 'LAN',
  Structure: ['Secret', 'Pipe', 'PIN'],
} as const

/** The demo operator's configuration document. Its URLs use the origin of the request. */
export const buildConfiguration = async (screen: Screen, address: string) => ({
  Gateways: { RestGW: address },
  MediaTypes: MEDIA_TYPES,
  FilesFormat: FILES_FORMAT,
  RootCategoryID: ROOT_IDS[screen],
  deviceFamilyId: DEVICE_FAMILIES[screen],
  apiVersion: '5.4.0.28195',
  server_time_out: 10,
  consecutive_request_failures_limit: 3,
  pingServerUrl: `${address}/ping`,

  staticAssetsUrl: `${address}/static/`,
  dictionary_url: `${address}/static/dictionaries/english.json`,
  dictionary_url_eng: `${address}/static/dictionaries/english.json`,
  dictionary_url_de: `${address}/static/dictionaries/german.json`,
  loading_screen: {
    company_logo_url: `${address}/pictures/logo-lumo/title_logo`,
    loading_animation_url: `${address}/static/assets/rolling.gif`,
    loading_bg_color: COLOURS.night,
  },
  bg_video: 0,
  tutorial_video_url: String(TUTORIAL_ID),

  isforceupdate: false,
  ForcedUpdateURL: {
    android: 'https://play.google.com/store/apps/details?id=example.lumo',
    ios: 'https://apps.apple.com/app/id0000000000',
  },
  upgrade_window_start_time: '03:00',
  upgrade_window_end_time: '05:00',

  // Without keys the application uses its local flags and sends no error reports.
  launchDarkly: {},
  sentry: {},
  analytics: {
    externalKey: 'lumo',
    plugins: [{ collector: {} }],
    events: {
      allowDevicePlaybackErrorEvent: true,
      allowDevicePlaybackActionEvent: true,
      allowDevicePlaybackOverlayEvent: true,
      allowDeviceActionEvents: true,
      allowDeviceUserActionEvents: true,
      highFrequencyHeartbeat: { period: MINUTE_MS },
      lowFrequencyHeartbeat: { period: 30 * MINUTE_MS },
      homePageReady: true,
      playbackStart: true,
      playbackResume: true,
      loginSuccesses: true,
    },
  },

  CKEY: await getSigningKey(),
  clientId: 'lumo',
  silentLoginSettings: SILENT_LOGIN,
  wrong_pin_tries_limit: 3,
  wrong_pin_timeout: 120,
  prePaidUserId: 2,
  GDPR: {
    cookies_policy_url: 'https://lumo.example/cookies',
    useCustomCustomerCookiesPopup: true,
    useExternalPopup: false,
    externalPopupScriptUrl: '',
  },
  app_info_serial_type: 'UDID',

  ui: { DEFAULT_THROTTLE_TIMEOUT: 125, EPG_THROTTLE_TIMEOUT: 125 },
  rcu_settings: { guide: 'epg_page', record: 'recordings_page', premium: 'premium_page', kids: 'kids_page' },
  epg_tv_timeline_in_minutes: 210,
  GridCharacteristics: { GRID_TYPES: ['series_grid'], GROUP_BY_VALUE: 'name' },
  // A film is broadcast many times a week, and would fill the results.
  searchCharacteristics: { GROUP_BY_VALUE: 'name' },
  show_cast_and_crew_in_search: true,
  personallist_enums: { saved_interest_items_list: '3', chosen_search_list: '4', personal_list: '5' },
  Suggested_recalculation_period: 1,
  Suggested_calculation_by_last_x_items: 10,
  rating: [
    { name: 'star_rating', maximum: 10 },
    { name: 'brelo-rating', maximum: 100 },
  ],

  playable_Catchup_Buffer: String(7 * 24 * 3600),
  livePlaybackBufferFetching: 5,
  slow_connection_sampling_period: 30,
  binge_watching: {
    enable_next_episode: true,
    enable_binge_watching_ui: true,
    enable_automatic_next_episode: true,
    automatic_next_episode_start_time: 10,
    next_episode_max_countdown_time: 10,
    skip_intro_max_countdown_time: 7,
    skip_recap_max_countdown_time: 7,
  },
  bitrate_limitation_management: {
    // Televisions offer the qualities, handhelds the data-saving switch.
    bitrate_limit_set_by: screen === 'handheld' ? 'opco' : 'user',
    user_allowed_to: true,
    bitrate_limit: 1.5,
    local_vq_settings: {
      '4k': { top_range_bitrate: 16 },
      'Full HD': { top_range_bitrate: 8 },
      HD: { top_range_bitrate: 4 },
      SD: { top_range_bitrate: 1.5 },
    },
  },
  MulticastParams: {
    HEVC_CAPABLE: true,
    WVCAS_CAPABLE: false,
    multicast_endpoint: `${address}/network-mode`,
    multicast_indication_key: 'networkMode',
    MULTICAST_PAUSE_RESUME_ABR_THRESHOLD: 30,
  },
  MosaicInfo: { isMosaicSupported: true, mosaic_split_view_enabled: true, MosaicPlayerRandomSecondsTime: 180 },
  PlayerSettings: {
    SCRIPT_ID: 'player-script',
    SCRIPT_URL: 'https://lumo.example/player/{ui_config_id}.js',
    ui_config_id: '1',
    Youbora: { AccountCode: '' },
    MediaEntryCacheConfig: { allowMediaEntryCaching: true, maxMediaEntryCacheSize: 15, timeoutMs: 60 * MINUTE_MS },
    Broadpeak: {},
    WarmupUrls: [`${address}/ping`, `${address}/ping`, `${address}/ping`],
    NetworkSettings: {},
    OttAnalytics: {},
    LowLatencyConfig: { targetOffsetMs: 10_000, minPlaybackSpeed: 1, maxPlaybackSpeed: 1 },
  },

  SubscriptionIds: { Adults: [ADULT_ADD_ON], FastForward: [COMPLETE_PLAN] },
  AdultsConfigurations: {},
  fastForwardEntitlement: { MinFFEntitlementCheckIntervalSec: 600 },
  temporary_params: {
    end_voice_search_time_in_sec: 3,
    purchase_subscription_device_brand_denial_list: [],
    purchase_ppv_device_brand_denial_list: [],
    more_plan_collection: COLLECTIONS.basePlans,
    filter_lower_subscription: true,
  },
  providers: {
    // The application looks for the activation code and the plan under this key only.
    hbo: {
      title: 'Vesper',
      activationUrl: 'https://vesper.example/activate?code=',
      shortActivationUrl: 'vesper.example/tv',
      metaKey: 'ExternalPackageProvider',
      metaValue: 'hbo',
      providerImageUrl: `${address}/pictures/logo-vesper/16x9/height/120/width/720`,
      supportPhone: '+00 800 837 737',
      iOsStore: 'https://apps.apple.com/app/id0000000001',
      androidStore: 'https://play.google.com/store/apps/details?id=example.vesper',
      appPackageName: 'example.vesper',
      alternativeIconName: '',
      enabled: true,
      showPopupBeforePlayback: true,
    },
  },
  breloProxy: 'https://lumo.example/move',
  exponea: { enable: false, defaultDisplayTimeInSeconds: 10 },

  MigrationSection: {
    AppLanguageCodes: { en: 'eng', de: 'de' },
    PlayerLanguageCodes: [
      { code: 'en', key: 'eng' },
      { code: 'de', key: 'ger' },
    ],
    isBGMigrationCheckNeeded: false,
    isSTBMigrationOperation: true,
    wrongAppAnalyticsUrl: `${address}/migration/report`,
    stbMigrationUrl: `${address}/migration`,
    openAndroidLegacyApp: 'lumo-classic://open',
    openGoogleStore: 'https://play.google.com/store/apps/details?id=example.lumo.classic',
    openAppleLegacyApp: 'lumo-classic://open',
    openAppStore: 'https://apps.apple.com/app/id0000000002',
  },
})
