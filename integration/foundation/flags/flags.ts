import type { AuthParameters } from './authParameters'

/**
 * All flags that the application reads, with the defaults that hold until the feature-flag service names another value.
 * The operator sets them in LaunchDarkly; the demo's are in `localFlags.ts`, and outside production builds the address
 * sets them, too. A new flag that changes what a viewer has also belongs, with its other value, into
 * `bench/support/operatorCases.ts`.
 */
export const FLAGS = {
  // Signing in
  /** "LOGIN_FORM", "PIN_LOGIN" or "EXTERNAL_LOGIN". While no service sets it, the sign-in screen offers none. */
  LOGIN_METHOD: 'EXTERNAL_LOGIN',
  /** Who checks the login form: the service itself ("OTT") or the operator's own sign-in server ("SSO"). */
  LOGIN_FORM_TYPE: 'OTT',
  /** Where and how the operator signs viewers in. */
  AUTH_PARAMS: {} as AuthParameters,
  /** The login form leaves for the home page at once, while the sign-in still runs. */
  OTT_LOGIN: false,
  /** Turns away households that haven't moved to this application yet, and takes over an earlier box's settings. */
  USER_MIGRATION_CHECK: false,
  /** Signing out neither revokes the device nor ends the session at the service. */
  NOT_EXPIRE_ZS_AFTER_LOGOUT: false,

  // What viewers see
  /** The language can be chosen, in the settings and before signing in. */
  FEATURE_MULTILANGUAGE: true,
  /** The operator has recordings. */
  FEATURE_nPVR: false,
  /** Recordings of a series come grouped, as one entry. */
  NEW_NPVR: false,
  /** The player has a zapper. */
  ZAPPER_ENABLED: false,
  /** Programmes can be mosaics, which show several streams at once. */
  QEL_MOSAIC_ENABLED: false,
  /** A page loads anew each time that it comes to the front. */
  QEL_REFRESH_HS: false,
  /** The player stops while the guide is open. */
  DISABLE_PLAYER_ON_EPG_BG: false,
  /** The guide starts with the channel watched last. */
  PIN_LAST_WATCHED_CHANNEL_TO_THE_TOP_OF_EPG: false,
  /** The household's payment card is loaded and shown. */
  CREDIT_CARD_INDICATOR: false,
  /** The entry of the configuration's `forcedUpdateURLObject` that a required update opens. By default none is. */
  forcedUpdateKey: '',
  /** Follows the address of the operator's static files. */
  keyboardsStaticPath: '',

  // The tree of pages
  /** A query text that narrows every rail. */
  predefined_wsql: '',
  /** Categories per request. */
  pageSizeForCategoryTree: 100,
  /** Milliseconds after which the tree is asked for again when a page opens; 0 for never. */
  refresh_data_ttl: 0,

  // Loading ahead
  /** The channel lists of guides and hero rails load right after boot. */
  PERFORMANCE_PRELOAD_AFTER_LOAD: true,
  /** The hero rails start with the channel watched last. */
  PERFORMANCE_LAST_WATCHED: true,
  /** The whole list of recordings loads after boot. */
  PERFORMANCE_RECORDS: true,
  /** Hero rails and guide show only channels that the household has bought, or that advertise a package. */
  PERFORMANCE_PRODUCT_PRICE_HERO_EPG: true,
  /** The first hero card changes at the moment when its programme ends. */
  PERFORMANCE_FOLLOW_FIRST_PROGRAM_HERO: true,
  /** The next day loads when the viewer is this many programmes from the end, in the zapper and in the small guide. */
  ZAPPER_MARGIN_FOR_PROGRAMS: 4,
  EPG_MINI_MARGIN_FOR_PROGRAMS: 2,
  /** How many channels on each side of the selected one are loaded in the background, and how many at a time. */
  ZAPPER_BACKGROUND_DOWNLOAD_CHANNELS_RANGE: 0,
  ZAPPER_BACKGROUND_DOWNLOAD_CONCURRENT: 3,
  EPG_MINI_BACKGROUND_DOWNLOAD_CHANNELS_RANGE: 0,
  EPG_MINI_BACKGROUND_DOWNLOAD_CONCURRENT: 3,
  /** How many days before and after the selected one go with them. */
  EPG_MINI_BACKGROUND_DOWNLOAD_DAYS_PAST: 0,
  EPG_MINI_BACKGROUND_DOWNLOAD_DAYS_FUTURE: 0,
  /** Without effect: the guide always loads whole days. */
  EPG_HOURS_DOWNLOAD: 24,

  // Memory and storage
  /** How many days of the guide stay in memory, counting each channel's. 0 keeps all, a negative number none. */
  epgCacheChannelPerDay: -1,
  /** Milliseconds for which channel lists and the guide are kept in memory and storage. */
  persistCachingTtl: 0,
  /** The guide is stored for the next start, for `persistCachingTtl`. */
  enablePersistentEPGCache: true,
  /** Milliseconds for which the list of plans is stored. */
  SUBSCRIPTION_SETS_TTL: 864_000_000,
  /** How many pages from the screen a rail's page leaves memory; 0 keeps all. */
  NUMBER_OF_SAVED_PAGES_IN_RAIL: 0,
  /** Channels that scroll out of the guide lose their programmes. */
  REMOVE_INVISIBLE_TV_CHANNELS: false,
  /** The texts are stored for a start without a network. */
  DOWNLOAD_TRANSLATION_FILE: false,

  // Watching the application
  /** Viewing and navigation are reported to the operator's analytics. */
  ANALYTICS: false,
  /** Production builds, too, have the developer tools and take the root category chosen there. */
  debug_category_tree: false,
  /** What the log shows: "ALL", or names of `src/logging/categories.ts` with commas between them. */
  LOGGER_CATEGORIES_FILTER: undefined as string | undefined,
  /** The address of each service call names the functions that made it. */
  DEBUG_NETWORK: false,
  /** Error reporting also times the stores' calls. */
  sentryLogger: false,
}

export type Flags = typeof FLAGS
export type FlagName = keyof Flags
